import { StyleSheet } from 'react-native';
import picture from 'assets/images/polls/bg_topic.webp';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** The picture behind the top of a topic's screens. */
export const TopicBackground = () => (
  <FastImage source={picture} aria-hidden resizeMode="cover" style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: 0, width: '100%', aspectRatio: 375 / 300 },
});
