/*
 * Confirms that a transfer was submitted, over a success background that fills the sheet. It
 * starts without any control of its own; a timer then sets hasButton, and the button that fades in
 * calls onLeave.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { BottomSheetBackgroundSuccess } from 'src/shared/ui/BottomSheet/BottomSheetBackgroundSuccess';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { Caption } from '../components/Caption';
import { Transaction, type Transfer } from '../components/Transaction';

/**
 * Exported because the sheet shows the same title in a toast when the success comes after the
 * summary was closed.
 */
export const messages = {
  title: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.states.Success.title',
    defaultMessage: 'Send submitted',
  },
  back: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.states.Success.back',
    defaultMessage: 'Back to home',
  },
};

/**
 * Milliseconds.
 */
const BUTTON_DELAY = 1000;

/** The transfer is on its way. */
export function SuccessState({ transfer, onLeave }: { transfer: Transfer; onLeave: () => void }) {
  // Goes from false to true once and never back while this is mounted.
  const [hasButton, setHasButton] = useState(false);
  useTimeout(() => setHasButton(true), BUTTON_DELAY);
  // The background comes first so that the rest is drawn over it. The bar has no close button, so
  // for the first second nothing drawn here leads away.
  return (
    <>
      <BottomSheetBackgroundSuccess style={StyleSheet.absoluteFill} />
      <NavigationBar ignoreSafeArea title={<FormattedMessage {...messages.title} />} />
      <View style={styles.column}>
        <Transaction {...transfer} processing />
        <Caption />
        <View style={styles.place}>
          {hasButton && (
            <Animated.View entering={FadeInDown.duration(300)}>
              <Button color={ButtonColor.SEMIWHITE} onPress={onLeave}>
                <FormattedMessage {...messages.back} />
              </Button>
            </Animated.View>
          )}
        </View>
      </View>
    </>
  );
}

/**
 * The column fills what the bar leaves and pushes its content to the bottom.
 */
const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'flex-end', gap: rem(16), paddingHorizontal: rem(16) },
  // Kept free for the button, so that nothing jumps when it comes.
  place: { minHeight: rem(60) },
});
