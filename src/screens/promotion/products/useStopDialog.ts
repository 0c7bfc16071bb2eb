import { useState } from 'react';

/** Whether it is asked if a product shall end. */
export function useStopDialog() {
  const [open, setOpen] = useState(false);

  return { open, openDialog: () => setOpen(true), onClose: () => setOpen(false) };
}
