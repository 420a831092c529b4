import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { rozivLoader } from 'assets/lottie/rozivLoader';
import { Animation } from 'platform/animation';
import { rem } from 'src/shared/design';

interface Props {
  /** Width and height in design units. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** The app's way to say that something is on its way. */
export const Loading = ({ size = 140, style }: Props) => (
  <View style={[styles.box, style]}>
    <Animation
      source={rozivLoader}
      images={imageFolders.rozivLoader}
      autoPlay
      loop
      style={{ width: rem(size), height: rem(size) }}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
