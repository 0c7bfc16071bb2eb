/** For text fields in a sheet: the sheet moves above their keyboard. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';
