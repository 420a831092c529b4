/*
 * Shows the current minting rate as a pressable pill whose two slides, steps and dollars, take
 * turns in a RateCarousel. The figures come from one hook, the timings from two feature flags, and
 * each slide pairs a RateValue with a RateDiff. The pill needs a steps rate to appear at all,
 * whereas a missing dollar rate or a missing change is drawn as 0.
 */
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { buildSettings } from 'platform/buildSettings';
import { LinearGradient } from 'platform/gradient';
import { usePriceFetching } from 'src/Portfolio/hooks/usePriceFetching';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { homeScreen } from 'src/shared/testIds';
import { useRozivRateAndDiff } from '../../../hooks/useMintingRate';
import { RateCarousel, type Covering } from './RateCarousel';
import { RateDiff } from './RateDiff';
import { RateValue } from './RateValue';

/**
 * With 3000 ms of rest and 5000 ms of sliding, a looping cycle in RateCarousel takes (3000 + 5000)
 * * 2 = 16000 ms, so the first slide rests until 18.75% and the second from 50% to 68.75%.
 */
const restingTime = featureFlag('feature_dashboard_v2_minting_interval_ms', 3000);
const slidingTime = featureFlag('feature_dashboard_v2_minting_duration_ms', 5000);

/**
 * Used both for the pill's own width and for the distance the carousel shifts. The two must stay
 * equal, or the slides would come to rest out of line with the window.
 */
const WIDTH = rem(200);
const PINK = ['rgba(255, 88, 160, 0.3)', 'rgba(167, 30, 89, 0.3)'] as const;

/** The pill that tells in turn what one token costs in steps and in dollars. @shared */
export const MintingRate = memo(function MintingRate({ isCovered }: Covering) {
  const { navigate } = useAppNavigation();
  const { steps, usd } = useRozivRateAndDiff();
  const interval = useFeatureFlag(restingTime);
  const duration = useFeatureFlag(slidingTime);
  usePriceFetching();

  // Catches both a missing rate and a rate of 0. It has to stay below the hooks, which must run in
  // the same order on each render.
  if (!steps.value) return null;

  const open = () => {
    analytics.trackEvent(dashboardEvent.SECONDARY_CTA_CLICKED, { card: 'minting_top' });
    navigate('MintingCurve');
  };

  // An E2E build turns `loop` off, and the carousel then slides over once and stays on the dollar
  // slide.
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.7}
      onPress={open}
      style={styles.pill}
      testID={homeScreen.topMintingRate}
    >
      <View style={styles.reach} />
      <View style={styles.window}>
        <RateCarousel
          first={<Slide isSteps {...steps} />}
          second={<Slide isSteps={false} {...usd} />}
          width={WIDTH}
          loop={!buildSettings.isE2E}
          {...{ interval, duration, isCovered }}
        />
      </View>
    </TouchableOpacity>
  );
});

const Slide = ({ isSteps, value, diff_24h }: { isSteps: boolean; value?: number; diff_24h?: number }) => (
  <View style={styles.slide}>
    {isSteps && <LinearGradient colors={PINK} style={StyleSheet.absoluteFill} />}
    <RateValue value={value ?? 0} isSteps={isSteps} />
    <View style={styles.divider} />
    <RateDiff diff={diff_24h ?? 0} />
  </View>
);

/**
 * `window` clips the strip, which is three pill widths long. The clipping is not on `pill`, so
 * that `reach`, a sibling of the window, isn't cut by it.
 */
const styles = StyleSheet.create({
  pill: {
    width: WIDTH,
    height: rem(40),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  reach: innerTouchReach(rem(2)),
  window: { flex: 1, borderRadius: rem(16), overflow: 'hidden' },
  slide: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(6) },
  divider: { width: rem(1), height: rem(16), backgroundColor: Colors.white10 },
});
