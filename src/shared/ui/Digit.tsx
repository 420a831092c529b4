/*
 * Shows a whole number as one of nine pictures and gives screen readers the number as the label of
 * the box.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import digit1 from 'assets/images/digits/digit_1.webp';
import digit2 from 'assets/images/digits/digit_2.webp';
import digit3 from 'assets/images/digits/digit_3.webp';
import digit4 from 'assets/images/digits/digit_4.webp';
import digit5 from 'assets/images/digits/digit_5.webp';
import digit6 from 'assets/images/digits/digit_6.webp';
import digit7 from 'assets/images/digits/digit_7.webp';
import digit8 from 'assets/images/digits/digit_8.webp';
import digit9 from 'assets/images/digits/digit_9.webp';
import { FastImage } from './FastImage/FastImage';

/**
 * The order matters, since the picture for a digit stands at the index one below it. The digit is
 * first brought into range: 0 becomes 1 and takes index 0, and 12 becomes 9 and takes index 8.
 */
const pictures = [digit1, digit2, digit3, digit4, digit5, digit6, digit7, digit8, digit9];

interface Props {
  /** From 1 to 9; others show as the nearest. */
  digit: number;
  /** Styles the box, whose height the figure fills. */
  style?: StyleProp<ViewStyle>;
}

/** The number of a step, as a picture. */
export const Digit = ({ digit, style }: Props) => (
  <View accessible role="img" aria-label={String(digit)} style={[styles.box, style]}>
    <FastImage
      source={pictures[Math.min(Math.max(digit, 1), pictures.length) - 1]!}
      resizeMode="contain"
      style={styles.picture}
    />
  </View>
);

/**
 * The box sets no size of its own, so the caller's style has to give the height that the picture's
 * 100% refers to.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  picture: { width: '100%', height: '100%' },
});
