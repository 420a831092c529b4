import { StyleSheet, View } from 'react-native';
import logo from 'assets/images/trivia/trivia_logo.webp';
import { useFrameSize } from 'platform/frame';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { items } from './items';

/** The pictures at rest around the logo. */
export function StaticPattern() {
  const { width: across, height: down } = useFrameSize();
  return (
    <View aria-hidden style={[styles.layer, leftToRight]}>
      <FastImage source={logo} resizeMode="contain" style={[styles.logo, { top: down / 2 - 100 }]} />
      {items.map(({ source, side, spread: [top, inset], size: [width, height] }, index) => (
        <FastImage
          key={index}
          source={source}
          style={[styles.item, { width, height, top: top * down, [side]: inset * across }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  logo: { position: 'absolute', alignSelf: 'center', height: rem(200), aspectRatio: 356 / 203 },
  item: { position: 'absolute' },
});
