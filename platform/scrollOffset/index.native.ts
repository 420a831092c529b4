export { useScrollOffset } from 'react-native-reanimated';
