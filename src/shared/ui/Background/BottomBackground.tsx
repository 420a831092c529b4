/*
 * Lays a stretched picture over the bottom 35% of its parent, hidden from screen readers and
 * letting touches through. The height in percent needs a parent with a height of its own.
 */
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/bg_bottom.webp';
import { FastImage } from '../FastImage/FastImage';

/** A glow over the lower third of its parent. */
export const BottomBackground = () => (
  <View aria-hidden style={styles.frame}>
    <FastImage source={picture} resizeMode="stretch" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: '35%',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  picture: { width: '100%', height: '100%' },
});
