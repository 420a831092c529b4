export { TextInput } from './TextInput';
export { TextInputState } from './config';
