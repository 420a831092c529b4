/*
 * Draws a topic's title, description and number of replies over a card with its picture. The texts
 * and the picture come from the record's `drawer`; the count is `replies_count`, formatted twice
 * to give the number and its noun.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { TopicRecord } from '../../../store/polls/records';

/**
 * The number is shortened, but the noun is chosen by the full count: in English 1 gives '1
 * estimate', 0 gives '0 estimates' and 1200 gives '1.2K estimates'.
 */
const messages = {
  usersAmount: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.Card.usersAmount',
    defaultMessage: '{amount, number, ::compact-short}',
  },
  users: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.Card.users',
    defaultMessage: '{amount, plural, one {estimate} other {estimates}}',
  },
};

/** What the research is about, and how many have taken part. */
export const Card = ({ topic: { drawer, replies_count: amount } }: { topic: TopicRecord }) => (
  <View style={styles.card}>
    <View style={[styles.picture, mirrored]}>
      <FastImage source={{ uri: drawer.image }} style={styles.fill} />
    </View>
    <View style={styles.texts}>
      <TextStyles.CalloutL>{drawer.title}</TextStyles.CalloutL>
      <TextStyles.BodyS style={styles.dim}>{drawer.description}</TextStyles.BodyS>
      <TextStyles.CalloutM style={styles.count}>
        <FormattedMessage {...messages.usersAmount} values={{ amount }} />{' '}
        <FormattedMessage {...messages.users} values={{ amount }} />
      </TextStyles.CalloutM>
    </View>
  </View>
);

/**
 * `picture` is absolute and square, so the texts alone set the card's height: a card 120 high gets
 * a picture 120 wide at its end edge. `end` instead of `right` lets it change sides with the
 * writing direction.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), overflow: 'hidden', backgroundColor: Colors.white5 },
  picture: { position: 'absolute', end: 0, height: '100%', aspectRatio: 1 },
  fill: { flex: 1 },
  texts: { width: '70%', gap: rem(4), padding: rem(16) },
  dim: { color: Colors.white60 },
  count: { marginTop: rem(8) },
});
