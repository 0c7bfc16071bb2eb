import type { SheetNameProps } from './SheetName';

/** A browser gives the focus to the sheet itself, and back to its opener. */
export const SheetName = (_: SheetNameProps) => null;
