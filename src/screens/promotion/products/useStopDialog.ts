import { useState } from 'react';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';

/** Whether it is asked if a product shall end; nobody is asked on another screen. */
export function useStopDialog() {
  const [open, setOpen] = useState(false);
  const onClose = () => setOpen(false);
  useCloseModalOnScreenBlur(onClose);

  return { open, openDialog: () => setOpen(true), onClose };
}
