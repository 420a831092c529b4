/*
 * Shows the interest that can be claimed, a button to claim it and the hourly rate, or nothing at
 * all when there is no interest. The readings are split over small components: the panel asks
 * whether there is interest, the button whether jars can be restaked, and the last line how fast
 * they earn. A change in the rate therefore redraws that line and not the whole panel.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useInterestsPerHour } from '../../hooks/useJar';
import { useHasInterest } from '../../hooks/useTotalInterest';
import { useTotalRestakable } from '../../hooks/useTotalRestakable';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { growScreen } from 'src/shared/testIds';
import { AnimatedAmountStyle } from 'src/shared/ui/AnimatedAmount/looks';
import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { ClaimableInterest } from '../shared/ClaimableInterest';
import { ClaimButton } from '../shared/ClaimButton';
import { looks } from '../shared/looks';
import { AMBER_DOT, GREEN_DOT, PulsingDot } from '../shared/PulsingDot';
import { Bold } from '../shared/textChunks';

/**
 * The hourly amount keeps at most six decimals, so 1.23456789 reads as 1.234568. The Bold tag in
 * the text is filled by the function passed under the same name.
 */
const messages = {
  title: { id: 'Grow.components.GrowV2.Claimable.title', defaultMessage: 'Claimable rewards' },
  cta: { id: 'Grow.components.GrowV2.Claimable.cta', defaultMessage: 'Redeem' },
  active: {
    id: 'Grow.components.GrowV2.Claimable.active',
    defaultMessage: 'Jars are generating <Bold>{roziv}{amount, number, ::.######}</Bold>/hour',
  },
  idle: {
    id: 'Grow.components.GrowV2.Claimable.idle',
    defaultMessage: 'Grow your idling $ROZIV to restart Jar earnings',
  },
};

/** Hangs under the header while there is interest to claim. */
export function Claimable() {
  const hasInterest = useHasInterest();
  // Called before the early return, as hooks must be. The ref has a view to point to just while
  // there is interest.
  const panel = useSpotlightTarget('claimableInterest', -10);
  if (!hasInterest) return null;

  // Android may drop a view that merely does layout from the native tree; collapsable={false}
  // keeps this one, so the ref has something to measure.
  return (
    <View ref={panel} collapsable={false} style={styles.panel}>
      <View style={looks.row}>
        <View style={styles.interest}>
          <TextStyles.FootnoteCaps style={looks.dim} testID={growScreen.claimableTitle}>
            <FormattedMessage {...messages.title} />
          </TextStyles.FootnoteCaps>
          <ClaimableInterest inputStyle={AnimatedAmountStyle.JARS_CLAIMABLE_REWARDS} />
        </View>
        <Redeem />
      </View>
      <HourlyRate />
    </View>
  );
}

function Redeem() {
  // Asks for the quiet form of the button while there are jars to restake.
  return <ClaimButton label={messages.cta} isQuiet={useTotalRestakable().canRestake} />;
}

function HourlyRate() {
  const rate = useInterestsPerHour();
  // A rate of exactly zero counts as idle. The one flag picks both the dot and the sentence, so
  // the colour can't contradict the words.
  const isEarning = rate.gt(0);
  return (
    <View style={styles.rate}>
      <PulsingDot {...(isEarning ? GREEN_DOT : AMBER_DOT)} />
      <TextStyles.Footnote style={[looks.dim, looks.shrink]}>
        <FormattedMessage
          {...(isEarning ? messages.active : messages.idle)}
          values={{ amount: rate.toString(), Bold }}
        />
      </TextStyles.Footnote>
    </View>
  );
}

/**
 * The upper corners stay square, so the panel joins the header above without a gap in its outline.
 */
const styles = StyleSheet.create({
  panel: {
    gap: rem(12),
    marginHorizontal: rem(16),
    paddingHorizontal: rem(16),
    paddingVertical: rem(14),
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  interest: { flex: 1, alignItems: 'flex-start', gap: rem(2) },
  rate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingTop: rem(12),
    borderTopWidth: 1,
    borderColor: Colors.white5,
  },
});
