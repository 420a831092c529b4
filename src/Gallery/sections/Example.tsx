/*
 * Shows one word in white, as a minimal gallery page.
 */
import { Text } from 'react-native';

export default function Example() {
  return <Text style={{ color: 'white' }}>Example</Text>;
}
