import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from 'src/shared/design/Colors';
import { BlurView } from '../BlurView';
import { useScreenLock } from './ScreenLockProvider';

/** Covers its children while the lock blocks, and hides them from screen readers too. */
export function ScreenLock({ children }: { children: ReactNode }) {
  const { isBlocked } = useScreenLock();
  return (
    <>
      <View aria-hidden={isBlocked} style={styles.app}>
        {children}
      </View>
      {isBlocked && (
        <BlurView
          blurType="dark"
          blurAmount={16}
          reducedTransparencyFallbackColor={Colors.darkPurple}
          style={styles.cover}
          testID="screenLock"
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Nothing inside can rise above the cover, whatever its own order.
  app: { flex: 1, zIndex: 0, overflow: 'hidden' },
  cover: { position: 'absolute', inset: 0, zIndex: 10 },
});
