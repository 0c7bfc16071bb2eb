import { useLayoutEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import SimpleButton from '@/components/buttons/SimpleButton';
import ConfirmSimpleModal from '@/components/windows/ConfirmSimpleModal';
import type { TextKey } from '@/i18n/textOf';

type Props = {
  open: boolean;
  onClose: () => void;
  title: TextKey;
  description: TextKey;
  onStop: () => void;
  isStopping: boolean;
  /** Stopping takes long. */
  isLate: boolean;
  /** Why it runs on; the dialog covers all else that could tell. */
  failure: string;
  testIDs?: { cancel: string; stop: string };
};

/** Asks before a paid product ends: its money doesn't come back. */
export function StopDialog({
  open,
  onClose,
  title,
  description,
  onStop,
  isStopping,
  isLate,
  failure,
  testIDs,
}: Props) {
  const { t } = useTranslation();
  // what an earlier opening came to would hide this one's question
  const [isAnswered, setIsAnswered] = useState(false);
  useLayoutEffect(() => {
    if (open) setIsAnswered(false);
  }, [open]);

  const answer = () => {
    setIsAnswered(true);
    onStop();
  };

  return (
    <ConfirmSimpleModal
      open={open}
      onClose={onClose}
      title={t(title)}
      description={(isAnswered && (failure || (isLate && t('slow_network')))) || t(description)}
      renderButtons={() => (
        <>
          {/* what is on its way can't be taken back */}
          <SimpleButton
            type="light"
            text={t(isStopping ? 'close' : 'cancel')}
            onPress={onClose}
            testID={testIDs?.cancel}
          />
          <SimpleButton
            type="primary"
            text={t('remove_money')}
            loading={isStopping}
            onPress={answer}
            testID={testIDs?.stop}
          />
        </>
      )}
    />
  );
}
