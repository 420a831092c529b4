import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSStyle } from 'react-native-reanimated';
import { buildSettings } from 'platform/buildSettings';
import { Colors, rem } from 'src/shared/design';

export const Caret = memo(function Caret({ isVisible }: { isVisible: boolean }) {
  return (
    <View style={styles.place}>
      {isVisible && <Animated.View style={[styles.bar, blink]} testID="caret" />}
    </View>
  );
});

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', width: rem(2), marginLeft: rem(2) },
  bar: { position: 'absolute', top: '10%', bottom: '10%', width: rem(2), backgroundColor: Colors.white },
});

const blink: CSSStyle<ViewStyle> = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 400,
  animationDirection: 'alternate',
  // UI automation waits until nothing moves any more.
  animationIterationCount: buildSettings.isE2E ? 2 : 'infinite',
};
