import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem } from 'src/shared/design';
import { growScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

interface Props {
  uri?: string;
  scale?: number;
  /** The picture's margins within the window, in design units. */
  top?: number;
  bottom?: number;
  left?: number;
  /** Styles the window. */
  style?: StyleProp<ViewStyle>;
}

/** A product's picture, seen through a window that cuts it. */
export const JarImage = ({ uri, scale = 1, top = 0, bottom = 0, left = 0, style }: Props) => (
  <View style={[styles.window, style]}>
    {!!uri && (
      <FastImage
        source={{ uri }}
        resizeMode="contain"
        aria-hidden
        testID={growScreen.image}
        style={{
          width: rem(240 * scale),
          height: rem(180 * scale),
          marginTop: rem(top),
          marginBottom: rem(bottom),
          marginStart: rem(left),
        }}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
