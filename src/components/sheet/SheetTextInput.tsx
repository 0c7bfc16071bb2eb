/** In a sheet, which makes room for the keyboard of this input. */
export { BottomSheetTextInput as SheetTextInput } from '@gorhom/bottom-sheet';
