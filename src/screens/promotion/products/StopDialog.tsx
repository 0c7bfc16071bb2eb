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
  /** The answer takes long. */
  isLate: boolean;
  /** Why it wasn't stopped. Shown here, since the dialog covers the screen's own error message. */
  failure: string;
  testIDs?: { cancel: string; stop: string };
};

/** Asks before a paid product is stopped, since the money isn't returned. */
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
  // a failure from the previous opening must not replace the question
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
          {/* a sent request can't be cancelled */}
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
