import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { spinScreen } from 'src/shared/testIds';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';

const messages = {
  heading: { id: 'SpinTheWeel.Sheet.Header.heading', defaultMessage: 'Win extra $ROZIV!' },
  body: { id: 'SpinTheWeel.Sheet.Header.body', defaultMessage: 'Press SPIN and try your luck' },
  noSpinsHeading: { id: 'SpinTheWeel.Sheet.Header.noSpinsHeading', defaultMessage: 'Wanna try again?' },
  noSpinsBody: { id: 'SpinTheWeel.Sheet.Header.noSpinsBody', defaultMessage: 'Come back, Spin and Win!' },
  noSpinsAndNoWinningsHeading: {
    id: 'SpinTheWeel.Sheet.Header.noSpinsAndNoWinningsHeading',
    defaultMessage: 'You can always win next time',
  },
  noSpinsAndNoWinningsBody: {
    id: 'SpinTheWeel.Sheet.Header.noSpinsAndNoWinningsBody',
    defaultMessage: 'Come back and try your luck',
  },
  noSpinsAndNoClaimedHeading: {
    id: 'SpinTheWeel.Sheet.Header.noSpinsAndNoClaimedHeading',
    defaultMessage: 'You can claim your winnings',
  },
  noSpinsAndNoClaimedBody: {
    id: 'SpinTheWeel.Sheet.Header.noSpinsAndNoClaimedBody',
    defaultMessage: 'Click to "Add to my wallet" and claim',
  },
  noSpinsAndNoClaimedBodySteps: {
    id: 'SpinTheWeel.Sheet.Header.noSpinsAndNoClaimedBodySteps',
    defaultMessage: 'Claim to add the winnings to your balance',
  },
};

function useTexts() {
  const { canMakeASpin, hasSpun, section, hasClaimedReward, isStepsReward } = useSpinTheWheel();
  if (canMakeASpin) return [hasSpun ? messages.noSpinsHeading : messages.heading, messages.body] as const;
  if (!section || section.value <= 0) {
    return [messages.noSpinsAndNoWinningsHeading, messages.noSpinsAndNoWinningsBody] as const;
  }
  if (hasClaimedReward) return [messages.noSpinsHeading, messages.noSpinsBody] as const;
  return [
    messages.noSpinsAndNoClaimedHeading,
    isStepsReward ? messages.noSpinsAndNoClaimedBodySteps : messages.noSpinsAndNoClaimedBody,
  ] as const;
}

export function Header() {
  const [heading, body] = useTexts();
  return (
    <View style={styles.column}>
      <TextStyles.TitleS style={styles.centred} testID={spinScreen.headerTitle}>
        <FormattedMessage {...heading} />
      </TextStyles.TitleS>
      <TextStyles.BodyS style={[styles.centred, styles.faint]} testID={spinScreen.headerBody}>
        <FormattedMessage {...body} />
      </TextStyles.BodyS>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(4), paddingHorizontal: rem(16) },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white80 },
});
