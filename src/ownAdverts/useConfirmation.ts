import { useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { ConfirmedAction } from './getServicesAlertInfoTexts';

type Props = {
  hide: () => void;
  /** Resolves to whether all adverts were deleted. */
  remove: () => Promise<boolean>;
  cancelRemoval: () => void;
  onDone: () => void;
};

/** The question before adverts are hidden or deleted. */
export function useConfirmation({ hide, remove, cancelRemoval, onDone }: Props) {
  // the texts stay while the window fades out
  const [confirmation, setConfirmation] = useState({ type: 'hide' as ConfirmedAction, isOpen: false });
  const [isRemoving, setIsRemoving] = useState(false);
  const isMounted = useIsMounted();

  const closeAlert = () => setConfirmation((current) => ({ ...current, isOpen: false }));
  const cancel = () => {
    if (isRemoving) cancelRemoval();
    closeAlert();
  };
  const finish = () => {
    closeAlert();
    onDone();
  };

  const handleConfirm = async () => {
    if (confirmation.type === 'hide') {
      hide();
      finish();
      return;
    }
    if (isRemoving) return;
    setIsRemoving(true);
    const isRemoved = await remove();
    // the user may have opened another menu meanwhile
    if (!isMounted.current) return;
    setIsRemoving(false);
    if (isRemoved) finish();
  };

  return {
    confirmation,
    isRemoving,
    cancel,
    handleConfirm,
    onPressOption: (type: ConfirmedAction) => setConfirmation({ type, isOpen: true }),
  };
}
