/*
 * Presents a draw's winners as a row of avatars, followed by a consolation text. The counts are
 * worked out first and decide both how many avatars are asked for and whether the "more" pill
 * appears. The caller can drop the picture, flatten the background and restyle the card to fit it
 * into another layout.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import type { RewardOffer } from '../../store/types';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { chunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { AvatarsStack } from 'src/shared/ui/UserAvatar/AvatarsStack';
import { FadingPanel, PURPLE, diagonal, resultLooks } from './parts';

const messages = {
  title: { id: 'Rewards.components.RewardResults.LoseCard.title', defaultMessage: 'Here are the winners' },
  header: { id: 'Rewards.components.RewardResults.LoseCard.header', defaultMessage: 'It was not your time' },
  heading: {
    id: 'Rewards.components.RewardResults.LoseCard.heading',
    defaultMessage: 'Try again, as you can enter more prize draws',
  },
  nMore: {
    id: 'Rewards.components.RewardResults.LoseCard.nMore',
    defaultMessage: '<Bold>+{left}</Bold> more',
  },
};

const MOST_AVATARS = 5;
/**
 * Made once at module level, so that each render hands the message the same component for its
 * `<Bold>` tag.
 */
const Bold = chunk(TextStyles.CalloutL);

interface Props {
  offer: RewardOffer;
  isNeedImage?: boolean;
  /**
   * Uses the same colour for both gradient stops, which gives a flat fill without a different
   * wrapper.
   */
  isSolidColor?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The winners of a draw, for a user who is not among them. */
export function LoseCard({ offer, isNeedImage = true, isSolidColor = false, style }: Props) {
  // The position serves as the id, since initials may repeat between winners. An offer without a
  // draw gives an empty list.
  const winners = (offer.prizedraw?.winners ?? []).map(({ initials, avatar }, index) => ({
    id: String(index),
    username: initials,
    avatar,
  }));
  // The stated total goes before the length of the list, which may hold fewer winners than there
  // are.
  const count = offer.prizedraw?.winners_count ?? winners.length;
  // With 12 winners, 5 are shown and the pill says "+7 more"; with 3, all are shown, `left` is 0
  // and the pill is left out.
  const shown = Math.min(MOST_AVATARS, count);
  const left = count - shown;

  return (
    <LinearGradient
      colors={isSolidColor ? [Colors.white5, Colors.white5] : PURPLE}
      {...diagonal}
      style={[styles.card, style]}
    >
      {isNeedImage && (
        <FastImage source={{ uri: offer.image_url }} resizeMode="cover" style={resultLooks.picture} />
      )}
      <FadingPanel>
        <View style={styles.box}>
          <TextStyles.CalloutL style={resultLooks.title}>
            <FormattedMessage {...messages.title} />
          </TextStyles.CalloutL>
          <View style={styles.row}>
            <AvatarsStack
              users={winners}
              displayCount={shown}
              size={40}
              borderColor={Colors.white}
              style={styles.avatars}
            />
            {left > 0 && (
              <View style={styles.more}>
                <TextStyles.BodyS>
                  <FormattedMessage {...messages.nMore} values={{ left, Bold }} />
                </TextStyles.BodyS>
              </View>
            )}
          </View>
        </View>
        <TextStyles.TitleS role="heading" style={resultLooks.title}>
          <FormattedMessage {...messages.header} />
        </TextStyles.TitleS>
        <TextStyles.BodyS style={resultLooks.text}>
          <FormattedMessage {...messages.heading} />
        </TextStyles.BodyS>
      </FadingPanel>
    </LinearGradient>
  );
}

/**
 * The negative margin slides the pill 20 units under the last avatar, and `zIndex` keeps the
 * avatars on top. Its start padding of 28 leaves 8 units between the covered part and the text.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), overflow: 'hidden' },
  box: {
    gap: rem(12),
    marginBottom: rem(12),
    paddingVertical: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  row: { flexDirection: 'row', justifyContent: 'center' },
  avatars: { zIndex: 1 },
  more: {
    justifyContent: 'center',
    marginStart: rem(-20),
    paddingStart: rem(28),
    paddingEnd: rem(12),
    borderTopEndRadius: rem(22),
    borderBottomEndRadius: rem(22),
    backgroundColor: Colors.darkPurple60,
  },
});
