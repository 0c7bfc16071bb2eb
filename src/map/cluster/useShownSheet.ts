import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Opens and closes a sheet by a flag. `onClose` is for what the person closes: a sheet that the flag has closed says so
 * only when it is gone, and by then the next one may be wanted.
 */
export function useShownSheet(isShown: boolean, onClose: () => void) {
  const ref = useRef<BottomSheetModal>(null);
  const state = useRef<'closed' | 'open' | 'closing'>('closed');
  // a sheet that goes down still has the `onDismiss` of an earlier drawing
  const isWanted = useRef(isShown);

  const open = useCallback(() => {
    state.current = 'open';
    ref.current?.present();
  }, []);

  useEffect(() => {
    isWanted.current = isShown;
    if (isShown && state.current === 'closed') open();
    if (isShown || state.current !== 'open') return;
    state.current = 'closing';
    ref.current?.dismiss();
  }, [isShown, open]);

  const onDismiss = () => {
    const isByPerson = state.current === 'open';
    state.current = 'closed';
    if (isByPerson) onClose();
    else if (isWanted.current) open();
  };

  return { ref, onDismiss };
}
