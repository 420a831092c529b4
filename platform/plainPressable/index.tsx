// The toolkit's touchable is drawn again when it is hovered, pressed, focused and let go: all that in one tap.
import { StyleSheet, View } from 'react-native';
import { assistivePress } from '../assistivePress';
import type { PlainPressable as Plain } from './types';

export const PlainPressable: Plain = ({ onPress, style, ...props }) => (
  <View {...assistivePress(onPress)} {...props} style={[styles.pressable, style]} />
);

const styles = StyleSheet.create({ pressable: { cursor: 'pointer' } });
