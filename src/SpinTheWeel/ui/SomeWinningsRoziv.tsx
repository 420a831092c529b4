/*
 * Shows a prize paid in tokens and a single button to claim it. The amount comes from the wheel
 * hook and not from props, so the popup follows the store, while claiming is left to the parent's
 * callback.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, TextStyles, rem } from 'src/shared/design';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { WinningsRoziv } from './WinningsRoziv';
import { PrizePanel, popupText } from './popupParts';

const messages = {
  winnings: { id: 'SpinTheWeel.ui.SomeWinningsRoziv.winnings', defaultMessage: 'Winnings' },
  title: { id: 'SpinTheWeel.ui.SomeWinningsRoziv.title', defaultMessage: 'You won!' },
  body: {
    id: 'SpinTheWeel.ui.SomeWinningsRoziv.body',
    defaultMessage: 'You can Grow the prize and enter Rewards',
  },
  ctaPrimary: { id: 'SpinTheWeel.ui.SomeWinningsRoziv.ctaPrimary', defaultMessage: 'Add to my wallet' },
};

/**
 * Does not check which kind of reward was won: `section.value` is printed as a token amount
 * whatever the section is, so the caller must choose this popup only for token prizes.
 */
export function SomeWinningsRoziv({ onClaim }: { onClaim: () => void }) {
  // While no section is known the prize panel is left out, but the title, the text and the claim
  // button still stand. A section worth 25 gives a panel that reads 25.
  const { section } = useSpinTheWheel();
  return (
    <>
      {section && (
        <PrizePanel>
          <View style={styles.prize}>
            <WinningsRoziv title={<FormattedMessage {...messages.winnings} />} amount={section.value} />
          </View>
        </PrizePanel>
      )}
      <TextStyles.TitleS style={popupText}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.Footnote style={popupText}>
        <FormattedMessage {...messages.body} />
      </TextStyles.Footnote>
      <Button onPress={onClaim}>
        <FormattedMessage {...messages.ctaPrimary} />
      </Button>
    </>
  );
}

const styles = StyleSheet.create({ prize: { alignItems: 'center', padding: rem(12) } });
