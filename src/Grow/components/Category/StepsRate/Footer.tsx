/*
 * Draws the strip under the step rate that explains where the rate stands. Three flags, two from
 * the parent and one from the store, are reduced to one message key, and that key decides both the
 * text and whether a refresh button appears. The step count in the footnote is not read from
 * anywhere: it is worked back from the current rate.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { looks } from '../../shared/looks';
import { useCurrentRate } from '../../../hooks/useStepperJar';
import { SCORE_PER_PERCENT } from '../../../model/maths';
import { isNoStepsForTwoDays } from '../../../store/stepSelectors';
import { rem, TextStyles } from 'src/shared/design';
import { RavovozodSignIcon } from 'src/shared/ravovozod/logos';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { ButtonVPaddingSize, TastyButton } from 'src/shared/ui/TastyButton';
import { BN, cut } from 'src/utils/decimal';
import type { RateRefresh } from './useRateRefresh';

const messages = {
  collecting: {
    id: 'Grow.components.Category.StepsRate.Footer.collecting',
    defaultMessage: 'We’re syncing your steps from Ravovozod. We’ll notify you once your rate is updated!',
  },
  noSteps: {
    id: 'Grow.components.Category.StepsRate.Footer.noSteps',
    defaultMessage: 'We haven’t received your{br}steps data for 2 days.',
  },
  refresh: { id: 'Grow.components.Category.StepsRate.Footer.refresh', defaultMessage: 'Refresh rate' },
  footnote: {
    id: 'Grow.components.Category.StepsRate.Footer.footnote',
    defaultMessage:
      '*based on yesterday’s <Bold>{steps, number, ::.#}{suffix} verified steps from Ravovozod</Bold>',
  },
  initialCollecting: {
    id: 'Grow.components.Category.StepsRate.Footer.initialCollecting',
    defaultMessage: 'Ensure you regularly open Ravovozod so we can collect your steps',
  },
};

const Bold = chunk(TextStyles.CalloutM, looks.dim);

/** The steps behind a rate; more than a thousand in thousands, never rounded up. */
function toSteps(rate: number) {
  // At exactly 1,000 steps the plain number is kept, as the test is strict. Above that, 1,999
  // steps give 1.999, cut to 1.9 with the suffix 'k', so the user is not credited with steps they
  // did not take.
  const steps = new BN(rate).times(SCORE_PER_PERCENT);
  return steps.gt(1000)
    ? { steps: cut(steps.div(1000), 1).toNumber(), suffix: 'k' }
    : { steps: steps.toNumber(), suffix: '' };
}

export function Footer({ hasRate, calculating, onRefreshRate }: RateRefresh & { hasRate: boolean }) {
  const rate = useCurrentRate();
  const lacksSteps = useAppSelector(isNoStepsForTwoDays);
  // The order matters. A running calculation hides everything else, including the refresh button,
  // even if steps have been lacking for two days. Without a rate there is nothing to refresh yet,
  // so lacksSteps counts only once hasRate is true.
  const key = calculating
    ? 'collecting'
    : !hasRate
      ? 'initialCollecting'
      : lacksSteps
        ? 'noSteps'
        : 'footnote';

  // The step figures are handed to whichever message was chosen, though only the footnote has
  // places for them.
  return (
    <View style={[looks.row, styles.footer]}>
      <TextStyles.Footnote style={[looks.dim, looks.shrink]}>
        <FormattedMessage {...messages[key]} values={{ ...toSteps(rate), Bold }} />
      </TextStyles.Footnote>
      {key === 'noSteps' && (
        <View style={styles.button}>
          <TastyButton
            icon={<RavovozodSignIcon />}
            vPaddingSize={ButtonVPaddingSize.SMALL}
            onPress={onRefreshRate}
          >
            <FormattedMessage {...messages.refresh} />
          </TastyButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingHorizontal: rem(15), paddingVertical: rem(12) },
  button: { flex: 1, minWidth: rem(154) },
});
