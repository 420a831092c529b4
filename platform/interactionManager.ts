/** All that the stack navigator takes of React Native by name: see metro.config.js. */
export { InteractionManager } from 'react-native';
