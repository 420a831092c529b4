/*
 * Shows how many steps one token takes at a chosen moment of the minting curve. Today's rate comes
 * from a hook, the launch rate and yearly growth from feature flags, and `getMomentValues` turns
 * the three into a whole part, decimals and a percentage. The moment's numeric value also selects
 * the heading, the difference text and the arrow. If the upsell applies, the small card is placed
 * above and the top margin shrinks to suit.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { stepsExchange } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { StepsIcon } from 'src/shared/ui/StepsIcon';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { useShowEarnMoreRozivUpsell } from '../../hooks/useCardOffers';
import {
  feature_steps_per_roziv_at_launch,
  feature_steps_per_roziv_increased_by_year,
  useStepsPerRozivLocal,
} from '../../hooks/useMintingRate';
import { EarnMoreRozivCardSmall } from './EarnMoreRozivCardSmall';
import { MintingCurveMoment, getMomentValues } from './moments';

/**
 * The digit that ends a `momentHeading` or `momentDiff` key is the enum's numeric value: 0 at
 * launch, 1 a week ago, 2 today, 3 in a year. Reordering `MintingCurveMoment` without renaming the
 * keys would show the wrong texts. The `.##` pattern keeps at most two decimals, so 87.5 stays
 * 87.5. `momentDiff3` takes no number, as the difference for that moment is 0.
 */
const messages = {
  roziv: { id: 'Dashboard.components.MintingCurve.MintingCurveHeader.roziv', defaultMessage: '{roziv}1' },
  integer: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.integer',
    defaultMessage: '{value, number, ravovozod_no_digits}.',
  },
  momentHeading0: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentHeading0',
    defaultMessage: '<Bold>At launch</Bold>',
  },
  momentDiff0: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentDiff0',
    defaultMessage: '<Black>{difference, number, ::.##}%</Black> less than today',
  },
  momentHeading1: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentHeading1',
    defaultMessage: '<Bold>7 days ago</Bold>',
  },
  momentDiff1: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentDiff1',
    defaultMessage: '<Black>{difference, number, ::.##}%</Black> less than today',
  },
  momentHeading2: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentHeading2',
    defaultMessage: '<Bold>Today</Bold>',
  },
  momentDiff2: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentDiff2',
    defaultMessage: '<Black>{difference, number, ::.##}%</Black> more in the last 24h',
  },
  momentHeading3: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentHeading3',
    defaultMessage: '<Bold>In 1 year</Bold>',
  },
  momentDiff3: {
    id: 'Dashboard.components.MintingCurve.MintingCurveHeader.momentDiff3',
    defaultMessage: '<Black>Value will increase every day</Black>',
  },
};

/**
 * Written out as a component of its own because it carries a test ID.
 */
const Bold = (chunks: ReactNode[]) => (
  <TextStyles.CalloutL testID={stepsExchange.curveTitleBold}>{chunks}</TextStyles.CalloutL>
);
const Black = chunk(Text, TextStyles.BlackFont);

/** The rate at the chosen moment, once today's is known. */
export function MintingCurveHeader({ moment }: { moment: MintingCurveMoment }) {
  // These four hooks have to stay above the early return, since React needs the same hooks in the
  // same order on each render.
  const rate = useStepsPerRozivLocal();
  const launchRate = useFeatureFlag(feature_steps_per_roziv_at_launch);
  const yearlyGrowth = useFeatureFlag(feature_steps_per_roziv_increased_by_year);
  const hasUpsell = useShowEarnMoreRozivUpsell();
  // A rate of 0 also stops here, which matters because `getMomentValues` divides by the rate. The
  // upsell card is held back as well.
  if (!rate) return null;

  // With a rate of 8000, a launch rate of 1000 and a growth of 1600, a week ago is 8000 - 1600 /
  // 365 * 7 = 7969.32. That gives `integer` 7969, `decimals` '32' and a difference of about 0.38.
  const { integer, decimals, difference } = getMomentValues(moment, { rate, launchRate, yearlyGrowth });
  // The upsell card brings its own top margin of 20, so the gradient card then needs a gap of just
  // 3. The number is split into two texts to give the decimals a smaller font; the point belongs
  // to the `integer` message, and `leftToRight` is applied to the row that holds both parts. The
  // arrow points down for the two past moments and up for today and next year.
  return (
    <>
      {hasUpsell && <EarnMoreRozivCardSmall />}
      <LinearGradient
        colors={['rgba(255, 255, 255, 0)', Colors.white10]}
        style={[styles.card, { marginTop: rem(hasUpsell ? 3 : 20) }]}
        testID={stepsExchange.container}
      >
        <TextStyles.BodyM testID={stepsExchange.curveTitle}>
          <FormattedMessage {...messages[`momentHeading${moment}`]} values={{ Bold }} />
        </TextStyles.BodyM>
        <View style={styles.equation}>
          <TextStyles.TitleL allowFontScaling={false} style={styles.token} testID={stepsExchange.roziv}>
            <FormattedMessage {...messages.roziv} />
          </TextStyles.TitleL>
          <TextStyles.TitleL allowFontScaling={false} style={styles.equal} testID={stepsExchange.equal}>
            =
          </TextStyles.TitleL>
          <View style={styles.value} testID={stepsExchange.value}>
            <StepsIcon testID={stepsExchange.stepsIcon} />
            <View style={[styles.number, leftToRight]}>
              <Text allowFontScaling={false} style={styles.integer} testID={stepsExchange.integer}>
                <FormattedMessage {...messages.integer} values={{ value: integer }} />
              </Text>
              <Text allowFontScaling={false} style={styles.decimals} testID={stepsExchange.fraction}>
                {decimals}
              </Text>
            </View>
          </View>
        </View>
        <View style={styles.pill} testID={stepsExchange.diffContainer}>
          {moment < MintingCurveMoment.TODAY ? (
            <StatsDownIcon style={mirrored} testID={stepsExchange.downIcon} />
          ) : (
            <StatsUpIcon style={mirrored} testID={stepsExchange.upIcon} />
          )}
          <TextStyles.Footnote style={styles.difference} testID={stepsExchange.diffValue}>
            <FormattedMessage {...messages[`momentDiff${moment}`]} values={{ difference, Black }} />
          </TextStyles.Footnote>
        </View>
      </LinearGradient>
    </>
  );
}

/**
 * `props` are spread last, so a caller's value replaces the size, path or stroke set here.
 */
const StatsUpIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[16, 16]}
    path="M1.5 12L6 7.5L9 10.5L14.5 4.5M10.5 4.5H14.5V8.5"
    strokeWidth={1.5}
    {...props}
  />
);

/**
 * The upward path flipped top to bottom in its 16 unit box: each y becomes 16 - y, so 12 turns
 * into 4 and 4.5 into 11.5. Change both paths together to keep them a pair.
 */
const StatsDownIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[16, 16]}
    path="M1.5 4L6 8.5L9 5.5L14.5 11.5M10.5 11.5H14.5V7.5"
    strokeWidth={1.5}
    {...props}
  />
);

/**
 * The top margin on `decimals` pushes the smaller digits down beside the taller whole part. The
 * pill is as wide as its content up to the full card, and `flexShrink` on `difference` lets a long
 * text wrap beside the arrow.
 */
const styles = StyleSheet.create({
  card: { gap: rem(6), marginHorizontal: rem(32), padding: rem(16), borderRadius: rem(16) },
  equation: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  token: { color: Colors.pink },
  equal: { marginHorizontal: rem(8) },
  value: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  number: { flexDirection: 'row' },
  integer: {
    ...TextStyles.MonoBoldFont,
    color: Colors.white,
    fontSize: rem(30),
    lineHeight: rem(40),
    letterSpacing: -1.5,
    writingDirection: 'ltr',
  },
  decimals: {
    ...TextStyles.MonoMediumFont,
    color: Colors.white80,
    fontSize: rem(18),
    lineHeight: rem(24),
    marginTop: rem(12),
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rem(6),
    maxWidth: '100%',
    paddingHorizontal: rem(8),
    paddingVertical: rem(4),
    borderRadius: rem(6),
    backgroundColor: Colors.white10,
  },
  difference: { flexShrink: 1 },
});
