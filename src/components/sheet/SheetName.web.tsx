import type { SheetNameProps } from './SheetName';

/** In browsers the sheet itself gets the focus, and its opener afterwards. */
export const SheetName = (_: SheetNameProps) => null;
