import { StyleSheet } from 'react-native';
import picture from 'assets/images/trivia/trivia_bg.webp';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

export const Background = () => <FastImage source={picture} aria-hidden style={styles.picture} />;

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, width: '100%', aspectRatio: 375 / 812 },
});
