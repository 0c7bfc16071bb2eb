import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Opens and closes a sheet by a flag. `onClose` is called only if the user closes it: a sheet that the flag has
 * closed reports it late, when it may be open again.
 */
export function useSheetVisibility(isShown: boolean, onClose: () => void) {
  const ref = useRef<BottomSheetModal>(null);
  const state = useRef<'closed' | 'open' | 'closing'>('closed');
  // a closing sheet calls the `onDismiss` of an earlier render
  const isShownRef = useRef(isShown);

  const open = useCallback(() => {
    state.current = 'open';
    ref.current?.present();
  }, []);

  useEffect(() => {
    isShownRef.current = isShown;
    if (isShown && state.current === 'closed') open();
    if (isShown || state.current !== 'open') return;
    state.current = 'closing';
    ref.current?.dismiss();
  }, [isShown, open]);

  const onDismiss = () => {
    const isClosedByUser = state.current === 'open';
    state.current = 'closed';
    if (isClosedByUser) onClose();
    else if (isShownRef.current) open();
  };

  return { ref, onDismiss };
}
