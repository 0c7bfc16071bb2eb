import { useState } from 'react';

/** The state of the dialog that asks before a product is stopped. */
export function useStopDialog() {
  const [open, setOpen] = useState(false);

  return { open, openDialog: () => setOpen(true), onClose: () => setOpen(false) };
}
