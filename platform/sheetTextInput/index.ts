/** A text field in a sheet. The sheet library's own fails in a browser as it loses the focus. */
export { TextInput as SheetTextInput } from 'react-native';
