import sparkles from 'assets/images/growV2/sparkles.webp';
import wave from 'assets/images/growV2/wave.webp';
import { Image, StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';
import { onLine } from 'src/shared/ui/onLine';

const pictures = new Map([
  ['👋', wave],
  ['✨', sparkles],
]);

/** Puts pictures in the place of a text's emojis: the app's faces don't have them, and some browsers neither. */
export const drawEmojis = (text: string) =>
  text.split(/(👋|✨)/u).map((part, index) => {
    const picture = pictures.get(part);
    return picture ? <Image key={index} source={picture} style={styles.emoji} /> : part;
  });

const styles = StyleSheet.create({
  emoji: { width: rem(16), height: rem(16), ...onLine(16) },
});
