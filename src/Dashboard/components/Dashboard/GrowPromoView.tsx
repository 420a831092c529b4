/*
 * Draws the Grow card of the home screen, with a picture, a countdown or plain tag, the yield and
 * a button. The product comes from useGrowPromoView, and usePromo fills in the limited state and
 * the rate where the product leaves them out. A press on the card or on its button runs the same
 * handler, which reports the click, lets the parent act and only then leads on. TimeLeft and
 * TourTarget are components of their own, so that their hooks stay apart from the card's.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import plainBackground from 'assets/images/home/bg_grow.webp';
import plainBackgroundRtl from 'assets/images/home/bg_grow_rtl.webp';
import limitedBackground from 'assets/images/home/bg_grow_limited.webp';
import limitedBackgroundRtl from 'assets/images/home/bg_grow_limited_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { analytics } from 'src/shared/analytics/analytics';
import { dashboardEvent } from 'src/shared/analytics/dashboardEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { openUrl } from 'src/shared/links/openUrl';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { homeScreen } from 'src/shared/testIds';
import { APYDoubleLineView } from 'src/shared/ui/APY';
import { boldChunk } from 'src/shared/ui/chunk';
import { useSpotlightTarget } from 'src/shared/ui/Onboarding/useSpotlightTarget';
import { Tag, TagStyle } from 'src/shared/ui/Tag';
import { fillLeadingZeroes } from 'src/utils/amounts';
import { splitDuration } from 'src/utils/splitDuration';
import { useGrowPromoView, usePromo } from '../../hooks/useGrowPromoView';
import { CardButton, CardPicture, HomeCard, cardSpacing } from './HomeCard';

/**
 * Both countdown texts need the Bold value that TimeLeft passes along with the numbers. The first
 * has no seconds and the second has no days, so TimeLeft must choose between them by the days
 * left.
 */
const messages = {
  tag: { id: 'Dashboard.components.Dashboard.GrowPromoView.tag', defaultMessage: 'Staking' },
  available: {
    id: 'Dashboard.components.Dashboard.GrowPromoView.available',
    defaultMessage: '<Bold>Available for:</Bold> {days}d:{hours}h:{minutes}m',
  },
  availableAccurate: {
    id: 'Dashboard.components.Dashboard.GrowPromoView.availableAccurate',
    defaultMessage: '<Bold>Available for:</Bold> {hours}h:{minutes}m:{seconds}s',
  },
  realTimeTag: {
    id: 'Dashboard.components.Dashboard.GrowPromoView.realTimeTag',
    defaultMessage: 'Earn in real time',
  },
  heading: { id: 'Dashboard.components.Dashboard.GrowPromoView.heading', defaultMessage: 'EARN UP TO' },
  button: { id: 'Dashboard.components.Dashboard.GrowPromoView.button', defaultMessage: 'Start growing now' },
};

interface Props {
  /** The card stands on the first Grow home, where the tour points at it. */
  isGrowL1?: boolean;
  /**
   * Goes to the card's surface and not to the frame around it, whose spacing stays as it is.
   */
  style?: StyleProp<ViewStyle>;
  /** Runs before the card leads on. */
  onPress?: () => void;
}

/** Promotes a jar product, while the user may create a jar of it. @shared */
export function GrowPromoView({ isGrowL1 = false, style, onPress }: Props) {
  const { openGrow } = useDestinations();
  const { isProductAvailable, deeplink, imageUrl, tillDateTimestamp, upTo, apyValue, limited } =
    useGrowPromoView();
  const best = usePromo();
  // Stands below the hooks, so that they run in the same order whether or not there is a product.
  if (!isProductAvailable) return null;

  // Only a missing value falls back to the best promo: a product that says false stays plain even
  // if the best one is limited.
  const isLimited = limited ?? best.limited;
  const builtIn = isLimited
    ? byDirection(limitedBackground, limitedBackgroundRtl)
    : byDirection(plainBackground, plainBackgroundRtl);
  // The click is reported before anything can leave the screen, and onPress runs before the
  // navigation. An empty or missing deep link leads to Grow instead.
  const open = () => {
    analytics.trackEvent(dashboardEvent.PROMO_CLICKED, { card: 'Grow' });
    onPress?.();
    if (deeplink) void openUrl(deeplink);
    else openGrow();
  };

  // A picture from imageUrl comes in one version, so CardPicture applies the mirrored style to it.
  // The built-in ones have a file for each direction and must not be turned again.
  return (
    <View style={styles.frame}>
      {isGrowL1 && <TourTarget />}
      <HomeCard onPress={open} style={style} testID={homeScreen.growPromoCard}>
        <CardPicture
          source={imageUrl ? { uri: imageUrl } : builtIn}
          isMirrored={Boolean(imageUrl)}
          testID={isLimited ? homeScreen.limitedBackgroundImage : homeScreen.backgroundImage}
        />
        <View style={styles.content}>
          <View style={styles.tags}>
            <TimeLeft till={tillDateTimestamp} />
            {isLimited && (
              <Tag title={messages.realTimeTag} tagStyle={TagStyle.GOLD} testID={homeScreen.limitedTag} />
            )}
          </View>
          <TextStyles.CalloutL testID={homeScreen.heading}>
            <FormattedMessage {...messages.heading} />
          </TextStyles.CalloutL>
          <APYDoubleLineView apyValue={apyValue ?? best.percents} upTo={upTo} />
          <CardButton onPress={open} style={styles.button} testID={homeScreen.growPromoButton}>
            <FormattedMessage {...messages.button} />
          </CardButton>
        </View>
      </HomeCard>
    </View>
  );
}

/**
 * The hook sits in a component of its own because it may not be called conditionally: thus it runs
 * only where isGrowL1 is set. Without collapsable={false} Android could flatten this empty view
 * away, and the ref would have nothing to measure.
 */
const TourTarget = () => (
  <View ref={useSpotlightTarget('promo', -rem(8))} collapsable={false} style={styles.target} />
);

function TimeLeft({ till }: { till?: number }) {
  const left = useSecondsUntil(till);
  // A time that has run out turns the countdown into the plain tag, while the card itself stays.
  if (left <= 0)
    return <Tag title={messages.tag} tagStyle={TagStyle.DARK} style={styles.dark} testID={homeScreen.tag} />;

  // With 90,000 seconds left there is one day and one hour, so the text with days is used and the
  // hours read 01. With 3,600 left the days are 0, and the text with seconds takes over. Only the
  // hours are padded here.
  const time = splitDuration(left);
  return (
    <View style={[styles.timer, styles.dark]}>
      <TextStyles.CalloutM style={TextStyles.MonoBoldFont}>
        <FormattedMessage
          {...(time.days > 0 ? messages.available : messages.availableAccurate)}
          values={{ ...time, hours: fillLeadingZeroes(time.hours, 2), Bold: boldChunk }}
        />
      </TextStyles.CalloutM>
    </View>
  );
}

/**
 * The frame has its vertical room as padding and not as margin, so the absolutely placed tour
 * target covers that room too.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: cardSpacing.marginHorizontal, paddingVertical: cardSpacing.marginVertical },
  target: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  content: { alignItems: 'flex-start', padding: rem(16) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(6), marginBottom: rem(16) },
  dark: { backgroundColor: Colors.darkPurple80 },
  timer: { justifyContent: 'center', minHeight: rem(28), paddingHorizontal: rem(10), borderRadius: rem(14) },
  button: { marginTop: rem(8) },
});
