/*
 * Shows the bulb picture centred above the hint texts, hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import picture from 'assets/images/learn/hint_bulb.webp';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const HEIGHT = rem(120);

export const Bulb = () => (
  <FastImage source={picture} aria-hidden resizeMode="contain" style={styles.picture} />
);

/**
 * The width follows from the height: 100 high would be 83 wide.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: HEIGHT, width: HEIGHT * 0.83 },
});
