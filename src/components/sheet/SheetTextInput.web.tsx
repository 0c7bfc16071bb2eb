/** In browsers the sheet library's input throws on blur, and isn't needed: the page ends above the keyboard. */
export { TextInput as SheetTextInput } from 'react-native';
