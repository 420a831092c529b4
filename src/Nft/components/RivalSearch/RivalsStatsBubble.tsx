/*
 * Stacks an avatar on a name plate; without a player the plate stays, empty, and the whole is
 * drawn at half strength.
 */
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import type { Player } from '../../store/records';
import { NftBattleV2Style, WhiteStyle } from '../Battle/avatarStyles';
import { PlayerAvatar } from '../Battle/PlayerAvatar';
import { StepsLowerBar } from '../icons';

/**
 * The limit and the cut differ: 12 characters pass as they are, while 13 become the first 10 and
 * three dots.
 */
const LONGEST_NAME = 12;
const shorten = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, 10)}...` : name);

interface Props {
  /** Not known yet while a rival is searched for. */
  player?: Pick<Player, 'username' | 'first_name'> & { avatar_url?: string | null };
  /**
   * Changes nothing but the gradient handed to the avatar.
   */
  isOpponent?: boolean;
}

/** Who a pair of legs belongs to. */
export const RivalsStatsBubble = ({ player, isOpponent = false }: Props) => (
  <View style={[styles.bubble, !player && styles.unknown]}>
    <View style={styles.avatar}>
      <PlayerAvatar player={player} size={52} gradientStyle={isOpponent ? WhiteStyle : NftBattleV2Style} />
    </View>
    <View style={styles.plate}>
      <StepsLowerBar width="100%" height="100%" style={StyleSheet.absoluteFill} />
      <TextStyles.CalloutM numberOfLines={1}>{shorten(player?.username ?? '')}</TextStyles.CalloutM>
    </View>
  </View>
);

/**
 * The plate is pulled up by 4 units and comes later in the tree, so the avatar needs `zIndex` to
 * stay above it.
 */
const styles = StyleSheet.create({
  bubble: { alignItems: 'center' },
  unknown: { opacity: 0.5 },
  avatar: { zIndex: 1 },
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(124),
    height: rem(46),
    marginTop: rem(-4),
  },
});
