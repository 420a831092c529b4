import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { clipped } from 'platform/clipping';
import { exitApp } from 'platform/exitApp';
import { Button, ButtonColor, Colors, rem } from 'src/shared/design';
import { useBackPress } from '../../hooks/useBackPress';
import { BlurView } from '../BlurView';
import { messages, useScreenLock } from './ScreenLockProvider';

/** Covers its children while the lock blocks, and hides them from screen readers too. */
export function ScreenLock({ children }: { children: ReactNode }) {
  const { isBlocked, askAgain } = useScreenLock();
  // Otherwise the phone's back button would close screens that nobody sees. Until the refusal the question itself takes it.
  useBackPress(isBlocked && askAgain !== undefined, exitApp);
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
        >
          {askAgain && (
            <Button color={ButtonColor.SEMIWHITE} onPress={askAgain}>
              <FormattedMessage {...messages.heading} />
            </Button>
          )}
        </BlurView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Nothing inside can rise above the cover, whatever its own order.
  app: { flex: 1, zIndex: 0, ...clipped },
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: rem(80),
  },
});
