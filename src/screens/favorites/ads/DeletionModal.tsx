/*
 * Asks for confirmation before favourites are deleted. It holds no state: useFavoritesDeletion
 * says when to open it and supplies both handlers.
 */
import { useTranslation } from 'react-i18next';
import SimpleButton from '@/components/buttons/SimpleButton';
import ConfirmSimpleModal from '@/components/windows/ConfirmSimpleModal';
import type { useFavoritesDeletion } from './useFavoritesDeletion';

type Props = ReturnType<typeof useFavoritesDeletion>;

/**
 * Closing the window and pressing the cancel button do the same thing. While the deletion runs,
 * the remove button shows that it is loading.
 */
export function DeletionModal({ isAsking, isRunning, cancel, remove }: Props) {
  const { t } = useTranslation();

  return (
    <ConfirmSimpleModal
      open={isAsking}
      onClose={cancel}
      title={t('delete_ad')}
      textAlign="center"
      renderButtons={() => (
        <>
          <SimpleButton type="light" text={t('cancel')} onPress={cancel} />
          <SimpleButton
            type="secondary"
            icon="trash"
            text={t('remove')}
            loading={isRunning}
            onPress={remove}
          />
        </>
      )}
    />
  );
}
