import type { SheetFocusProps } from './SheetFocus';

/** In browsers the sheet itself gets the focus, and its opener afterwards. */
export const SheetFocus = (_: SheetFocusProps) => null;
