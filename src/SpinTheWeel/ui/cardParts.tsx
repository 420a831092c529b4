/*
 * Holds the pieces that the wheel's card is built from: a box with a gradient, a pill for the
 * spins and the claimed prize. The claimed prize reads the wheel hook to choose between the steps
 * view and the token view, and puts the result in the box. The gradient settings are exported so
 * that other views can share the same light.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { spinScreen } from 'src/shared/testIds';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { WinningsRoziv } from './WinningsRoziv';
import { WinningsSteps } from './WinningsSteps';

/** A light that grows from the bottom left corner to the top right one. */
export const sheen = {
  colors: [Colors.white10, Colors.white30],
  start: { x: 0, y: 1 },
  end: { x: 1, y: 0 },
} as const;

/**
 * Fixes the gradient and lets the caller set only the style, test id and content.
 */
export const SheenBox = (props: { style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode }) => (
  <GradientBorderedView colors={sheen.colors} startPoint={sheen.start} endPoint={sheen.end} {...props} />
);

/**
 * The text style and the test id sit on the inner text, so children should be text or a formatted
 * message, not a view with a layout of its own.
 */
export const SpinsPill = ({ children }: { children: ReactNode }) => (
  <View style={styles.pill}>
    <TextStyles.CalloutM style={styles.spins} testID={spinScreen.spins}>
      {children}
    </TextStyles.CalloutM>
  </View>
);

/** The prize that the user has claimed. `title` stands over an amount of tokens. */
export function ClaimedPrize({ title, style }: { title: ReactNode; style?: StyleProp<ViewStyle> }) {
  // A steps prize uses the reward's own figures, `rewardSteps` and `rewardRoziv`, and leaves
  // `approx` out, so no "~" appears. Any other prize takes its amount from the wheel section, with
  // 0 standing in when there is none. `title` is used only in that second case, since the steps
  // view brings its own caption.
  const { isStepsReward, rewardSteps, rewardRoziv, section } = useSpinTheWheel();
  return (
    <SheenBox style={[styles.prize, style]}>
      {isStepsReward ? (
        <WinningsSteps steps={rewardSteps} roziv={rewardRoziv} />
      ) : (
        <WinningsRoziv title={title} amount={section?.value ?? 0} />
      )}
    </SheenBox>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    marginBottom: rem(4),
    paddingHorizontal: rem(10),
    paddingVertical: rem(4),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple30,
  },
  spins: { color: Colors.white80 },
  prize: {
    alignSelf: 'flex-start',
    paddingHorizontal: rem(12),
    paddingVertical: rem(8),
    borderRadius: rem(12),
    borderWidth: 1,
    backgroundColor: Colors.darkPurple30,
  },
});
