/*
 * Draws the highlighted card for the entry leading a daily, weekly or monthly ranking. The period
 * picks both the heading and the cup, while the champion supplies the faint legs picture, the
 * avatar, the name and the win count. Nothing is fetched or kept in state here, so the card shows
 * what its caller passes in. Legs and cup lie outside the normal layout, and only the heading and
 * the player row give the card its height.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View, type TextProps } from 'react-native';
import cupDaily from 'assets/images/hero/cup_daily.webp';
import cupMonthly from 'assets/images/hero/cup_monthly.webp';
import cupWeekly from 'assets/images/hero/cup_weekly.webp';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { GradientText } from 'platform/gradientText';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Period } from '../../hooks/useGetLeague';
import type { LeagueEntry } from '../../store/records';
import { NftBattleV2Style } from '../Battle/avatarStyles';
import { PlayerAvatar } from '../Battle/PlayerAvatar';
import { Wins } from './Wins';

/**
 * The first three keys must match the values of Period, because the heading is looked up as
 * messages[type]. The wins entry is passed on unformatted, and its g tag has to keep that name
 * since Wins supplies the renderer under it. The number skeleton drops fractions and groups digits
 * by locale, so 1234 reads 1,234 wins in English.
 */
const messages = {
  daily: { id: 'Nft.components.Leagues.ChampionCard.daily', defaultMessage: 'DAILY CHAMPION' },
  weekly: { id: 'Nft.components.Leagues.ChampionCard.weekly', defaultMessage: 'WEEKLY CHAMPION' },
  monthly: { id: 'Nft.components.Leagues.ChampionCard.monthly', defaultMessage: 'MONTHLY CHAMPION' },
  wins: {
    id: 'Nft.components.Leagues.ChampionCard.wins',
    defaultMessage: '{value, number, ::.} <g>wins</g>',
  },
};

/**
 * Keyed by period like the headings, so a new period needs an entry in both tables.
 */
const cups = { daily: cupDaily, weekly: cupWeekly, monthly: cupMonthly };
/**
 * Shared by the heading and the thin line below it, so that both run through the same colours.
 */
const SHINE = ['#F04683', '#EACAA5'] as const;

/**
 * Incoming props are spread after the two defaults and may override them. The style is merged
 * instead, so a style from GradientText adds to the title's font and wins only where both set the
 * same property.
 */
const HeadLine = (props: TextProps) => (
  <Text allowFontScaling={false} numberOfLines={1} {...props} style={[styles.title, props.style]} />
);

/** Who leads a period's ranking. */
export const ChampionCard = ({ type, champion }: { type: Period; champion: LeagueEntry }) => (
  <LinearGradient
    colors={['#0C071E', '#0C071E', '#450B4B']}
    start={leftMiddle}
    end={rightMiddle}
    style={styles.card}
    testID={heroScreen.championCard}
  >
    <FastImage
      source={{ uri: champion.player_legs_url }}
      resizeMode="cover"
      style={styles.legs}
      testID={heroScreen.legsImage}
    />
    <FastImage source={cups[type]} resizeMode="contain" style={styles.cup} testID={heroScreen.cupImage} />
    <View testID={heroScreen.gradientContainer}>
      <GradientText as={HeadLine} role="heading" colors={SHINE}>
        <FormattedMessage {...messages[type]} />
      </GradientText>
      <LinearGradient colors={SHINE} start={leftMiddle} end={rightMiddle} style={styles.line} />
    </View>
    <View style={styles.player} testID={heroScreen.playerInfo}>
      <PlayerAvatar
        player={{
          username: champion.player_username,
          first_name: '',
          avatar_url: champion.player_avatar_url,
        }}
        size={rem(56)}
        gradientStyle={NftBattleV2Style}
      />
      <View style={styles.texts}>
        <TextStyles.TitleS numberOfLines={1}>{champion.player_username}</TextStyles.TitleS>
        <Wins message={messages.wins} value={champion.wins} />
      </View>
    </View>
  </LinearGradient>
);

/**
 * The legs hang over the top and start edges and rely on the card's hidden overflow to be cropped.
 * The player row keeps clear of the cup: 16 of card padding plus 90 of its own makes 106, while
 * the cup reaches 10 + 83 = 93 in from the end. A long name is cut short before it gets there.
 */
const styles = StyleSheet.create({
  card: {
    gap: rem(12),
    marginHorizontal: rem(16),
    marginVertical: rem(12),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    overflow: 'hidden',
  },
  legs: {
    position: 'absolute',
    top: rem(-70),
    start: rem(-60),
    width: rem(260),
    height: rem(260),
    opacity: 0.28,
  },
  cup: { position: 'absolute', top: rem(8), bottom: rem(8), end: rem(10), width: rem(83) },
  title: {
    ...TextStyles.HeroFont,
    fontSize: rem(15),
    lineHeight: rem(21),
    letterSpacing: 2,
    color: Colors.white,
  },
  line: { width: rem(200), height: 1, marginTop: rem(4), opacity: 0.6 },
  player: { flexDirection: 'row', alignItems: 'center', gap: rem(12), paddingEnd: rem(90) },
  texts: { flexShrink: 1 },
});
