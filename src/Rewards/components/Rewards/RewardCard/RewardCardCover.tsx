import { differenceInMonths } from 'date-fns/differenceInMonths';
import { useIntl, type IntlShape } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { getDrawTime, passedDaysFromPrizedraw } from '../../../store/drawTime';
import { isFinishedStatus, type RewardOfferStatus } from '../../../store/offerStatus';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { Painted } from 'src/shared/ui/Painted';
import { purpleGradient } from 'src/shared/ui/Tag';

const messages = {
  drawOn: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardCover.drawOn',
    defaultMessage: 'Draw on <Bold>{date}</Bold>',
  },
  expiredToday: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardCover.expiredToday',
    defaultMessage: 'Expired <Bold>today</Bold>',
  },
  expiredDaysAgo: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardCover.expiredDaysAgo',
    defaultMessage: 'Expired <Bold>{date}d ago</Bold>',
  },
  expiredMonthsAgo: {
    id: 'Rewards.components.Rewards.RewardCard.RewardCardCover.expiredMonthsAgo',
    defaultMessage: 'Expired <Bold>{date}m ago</Bold>',
  },
};

export const COVER_HEIGHT = rem(254);
const TAG_BOTTOM = rem(20);

interface Subject {
  status: RewardOfferStatus;
  prizedrawAt?: string | null;
  caption?: string | null;
}

interface Props extends Subject {
  imageUrl: string;
  /** How far the page over the cover is scrolled; negative while it is pulled down. */
  offset?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

const Bold = chunk(TextStyles.Footnote, TextStyles.BoldFont);
const crown = <Icon type={IconType.CROWN} filling={IconFilling.FILLED} testID={rewardsScreen.iconTagCrown} />;
const clock = <Icon type={IconType.CLOCK} testID={rewardsScreen.iconTagClock} />;

const getUtcDay = (time: number) => new Date(time).toISOString().slice(0, 10);

function getExpiryText(intl: IntlShape, drawTime: number, passedDays = 0) {
  const now = Date.now();
  if (getUtcDay(now) === getUtcDay(drawTime)) return intl.formatMessage(messages.expiredToday, { Bold });
  const months = differenceInMonths(now, drawTime);
  return months >= 1
    ? intl.formatMessage(messages.expiredMonthsAgo, { date: months, Bold })
    : intl.formatMessage(messages.expiredDaysAgo, { date: Math.max(1, Math.ceil(passedDays)), Bold });
}

function getTag(intl: IntlShape, { status, prizedrawAt, caption }: Subject) {
  const drawTime = getDrawTime(prizedrawAt);
  if (isFinishedStatus(status)) {
    if (drawTime === undefined) return undefined;
    return { icon: crown, text: getExpiryText(intl, drawTime, passedDaysFromPrizedraw(prizedrawAt)) };
  }
  if (caption) return { hasGradient: true, text: caption };
  if (drawTime === undefined) return undefined;
  const date = intl.formatDate(drawTime, { month: 'long', day: 'numeric', timeZone: 'UTC' });
  return { hasGradient: true, icon: clock, text: intl.formatMessage(messages.drawOn, { date, Bold }) };
}

function getParallax(scrolled: number, fadingWay: number) {
  'worklet';
  return {
    scale: interpolate(scrolled, [-COVER_HEIGHT, 0], [3, 1], 'clamp'),
    opacity: interpolate(scrolled, [0, fadingWay], [1, 0], 'clamp'),
  };
}

/** A prize draw's picture with one tag. It stretches and fades with the page that lies over it. */
export function RewardCardCover({ imageUrl, offset, style, ...subject }: Props) {
  const tag = getTag(useIntl(), subject);
  const fadingWay = COVER_HEIGHT - (useSafeAreaInsets().top + NAV_BAR_HEIGHT);

  const imageStyle = useAnimatedStyle(() => {
    const { scale, opacity } = getParallax(offset?.get() ?? 0, fadingWay);
    return { opacity, transform: [{ scale }] };
  });
  // Stays on the lower edge of the picture, which grows about its middle, and keeps ahead of the title that comes up.
  const tagStyle = useAnimatedStyle(() => {
    const scrolled = offset?.get() ?? 0;
    const { scale, opacity } = getParallax(scrolled, fadingWay);
    return {
      opacity,
      transform: [{ translateY: (COVER_HEIGHT * (scale - 1)) / 2 - Math.max(0, scrolled) }],
    };
  });

  return (
    <View style={[styles.cover, style]} testID={rewardsScreen.rewardCardCover}>
      <AnimatedVazImage
        source={{ uri: imageUrl }}
        style={[StyleSheet.absoluteFill, imageStyle]}
        testID={rewardsScreen.bgImage}
      />
      {tag && (
        <Animated.View style={[styles.tag, tagStyle]}>
          {tag.hasGradient && <Painted paint={purpleGradient} style={StyleSheet.absoluteFill} />}
          <View style={styles.tagRow} testID={rewardsScreen.tagContainer}>
            {tag.icon}
            <TextStyles.Footnote style={styles.tagText} testID={rewardsScreen.tagText}>
              {tag.text}
            </TextStyles.Footnote>
          </View>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { height: COVER_HEIGHT, justifyContent: 'flex-end', alignItems: 'flex-start' },
  tag: {
    marginHorizontal: rem(16),
    marginBottom: TAG_BOTTOM,
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.lightPurple60,
  },
  tagRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(6),
    paddingHorizontal: rem(12),
  },
  tagText: { flexShrink: 1 },
});
