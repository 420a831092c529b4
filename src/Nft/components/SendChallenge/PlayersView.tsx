/*
 * Draws a row of two equal cells with a "vs" badge over the seam. The left one holds the player's
 * avatar and score, the right one two bars and a dashed circle where a name and an avatar would
 * be. Without a player the avatar is left out but the score stays, as 0 unless one is given.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';
import type { Player } from '../../store/records';
import { PlayerAvatar } from '../Battle/PlayerAvatar';

/**
 * The score shows up to two decimals, so 7.25 stays "7.25" and 7 stays "7". `versus` is kept in
 * small letters here and turned into capitals by its style.
 */
const messages = {
  totalScoreTitle: {
    id: 'Nft.components.SendChallenge.PlayersView.totalScoreTitle',
    defaultMessage: 'Total Score',
  },
  totalScoreValue: {
    id: 'Nft.components.SendChallenge.PlayersView.totalScoreValue',
    defaultMessage: '{score, number, ::.##}',
  },
  versus: { id: 'Nft.components.SendChallenge.PlayersView.versus', defaultMessage: 'vs' },
};

/**
 * Head and shoulders in a box of 16 by 16, in the same colour as the dashed ring around them.
 */
const PersonIcon = () => (
  <ScalableSvg size={[16, 16]}>
    <Circle cx={8} cy={4.5} r={3.2} fill={Colors.white60} />
    <Path d="M1.5 15C1.5 11 4.4 9.2 8 9.2S14.5 11 14.5 15Z" fill={Colors.white60} />
  </ScalableSvg>
);

/** The player's score, and the place of a friend who is still to come. */
export const PlayersView = ({ player, score = 0 }: { player?: Player; score?: number }) => (
  <View style={styles.row}>
    <View style={[styles.cell, styles.own]}>
      {player && <PlayerAvatar player={player} size={rem(35)} />}
      <View style={styles.texts}>
        <FittedLine as={TextStyles.FootnoteCaps} style={styles.faint}>
          <FormattedMessage {...messages.totalScoreTitle} />
        </FittedLine>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.totalScoreValue} values={{ score }} />
        </TextStyles.CalloutL>
      </View>
    </View>
    <View style={[styles.cell, styles.friend]}>
      <View style={styles.bars}>
        <View style={[styles.bar, { width: rem(54) }]} />
        <View style={[styles.bar, { width: rem(82) }]} />
      </View>
      <View style={styles.unknown}>
        <PersonIcon />
      </View>
    </View>
    <View style={styles.join}>
      <View style={styles.badge}>
        <TextStyles.CalloutM style={styles.versus}>
          <FormattedMessage {...messages.versus} />
        </TextStyles.CalloutM>
      </View>
    </View>
  </View>
);

/**
 * `join` covers the whole row and centres the badge, which puts it on the seam whatever the row's
 * width; it lets touches through, as it would otherwise lie over both cells. The gap of 1 is the
 * line between the cells. Just the upper corners are round here, while StakeView rounds its lower
 * ones, so the two can be stacked as one card. The ring's radius of 18 is over half of 35, which
 * makes it a full circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 1 },
  cell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    height: rem(67),
    paddingHorizontal: rem(12),
    backgroundColor: Colors.white10,
  },
  own: { borderTopStartRadius: rem(16) },
  friend: { justifyContent: 'flex-end', borderTopEndRadius: rem(16) },
  texts: { flexShrink: 1, paddingEnd: rem(16) },
  faint: { color: Colors.white60 },
  bars: { alignItems: 'flex-end', gap: rem(6) },
  bar: { height: rem(10), borderRadius: rem(5), backgroundColor: Colors.white10 },
  unknown: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(35),
    height: rem(35),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: rem(18),
    borderColor: Colors.white60,
  },
  join: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderRadius: rem(16),
    backgroundColor: Colors.mediumPurple,
  },
  versus: { textTransform: 'uppercase' },
});
