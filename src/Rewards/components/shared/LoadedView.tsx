import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Loading } from 'src/shared/ui/Loading/Loading';

/** The loader until there is something to show; then the one fades into the other. What is there at once just shows. */
export function LoadedView({ children }: { children?: ReactNode }) {
  const [hasWaited] = useState(!children);
  return (
    <View style={styles.fill}>
      {children ? (
        <Animated.View key="content" entering={hasWaited ? FadeIn : undefined} style={styles.fill}>
          {children}
        </Animated.View>
      ) : (
        <Animated.View key="loader" exiting={FadeOut} style={styles.loader}>
          <Loading style={styles.fill} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
