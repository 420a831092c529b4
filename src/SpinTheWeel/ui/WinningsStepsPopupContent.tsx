/*
 * Fills the prize panel of the steps popup: the steps with their estimated worth on top, and a
 * band with the conversion rate underneath. The three numbers come from the parent, and the band
 * is shown only when a rate is known.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { WinningsSteps } from './WinningsSteps';
import { PrizePanel } from './popupParts';

/**
 * The rate is read as steps for one token: a rate of 40 prints 1 = 40 steps, not the token worth
 * of a step.
 */
const messages = {
  stepsConversion: {
    id: 'SpinTheWeel.ui.WinningsStepsPopupContent.stepsConversion',
    defaultMessage: 'Steps conversion:',
  },
  conversion: {
    id: 'SpinTheWeel.ui.WinningsStepsPopupContent.conversion',
    defaultMessage: '{roziv} 1={steps} {rate, number, ::.##}',
  },
};

interface Props {
  steps: number;
  roziv: number;
  /** Steps for one Roziv; 0 while unknown. */
  rate: number;
}

/**
 * The worth is marked `approx` here, as the prize is not yet claimed. A rate of 0 means unknown
 * and hides the band, while the steps stay visible; `WinningsSteps` drops its own token line when
 * `roziv` is 0.
 */
export const WinningsStepsPopupContent = ({ steps, roziv, rate }: Props) => (
  <PrizePanel>
    <WinningsSteps approx steps={steps} roziv={roziv} style={styles.prize} />
    {rate > 0 && (
      <View style={styles.band}>
        <TextStyles.Footnote style={styles.faint}>
          <FormattedMessage {...messages.stepsConversion} />
        </TextStyles.Footnote>
        <TextStyles.CalloutM>
          <FormattedMessage {...messages.conversion} values={{ rate }} />
        </TextStyles.CalloutM>
      </View>
    )}
  </PrizePanel>
);

/**
 * Padding sits on the prize and the band, not on the panel, so that the band's background reaches
 * the panel's edges.
 */
const styles = StyleSheet.create({
  prize: { alignItems: 'center', padding: rem(12) },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: rem(6),
    paddingHorizontal: rem(12),
    paddingVertical: rem(8),
    backgroundColor: Colors.darkPurple60,
  },
  faint: { color: Colors.white80 },
});
