/** The sheet library's own one fails in a browser when it loses the focus; a page ends above the keyboard anyway. */
export { TextInput as SheetTextInput } from 'react-native';
