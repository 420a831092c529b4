import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';

/** The bar over an offer's cover, on a shade that keeps it apart from what scrolls beneath. No button without `onBack`. */
export function CoverBar({ onBack }: { onBack?: () => void }) {
  const height = useSafeAreaInsets().top + NAV_BAR_HEIGHT + rem(12);

  return (
    <View style={styles.bar}>
      <LinearGradient colors={[Colors.darkPurple, 'rgba(10, 5, 28, 0)']} style={[styles.shade, { height }]} />
      <NavigationBar leftButtonType={onBack && LeftButtonType.BACK} onLeftButtonPress={onBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, width: '100%' },
  shade: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' },
});
