/*
 * Draws the top of the battle screen: the leagues pill, the player's avatar and the coin wallet in
 * one row, with the steps under them. It keeps no state; presses go straight to the callbacks it
 * is given.
 */
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import type { Player } from '../../../../store/records';
import { TooltipType } from '../../../../store/nftGameSlice';
import { NftBattleV2Style } from '../../avatarStyles';
import { PlayerAvatar } from '../../PlayerAvatar';
import { BattleWallet } from './BattleWallet';
import { LeaguesButton } from './LeaguesButton';
import { Steps } from './Steps';
import { TooltipAnchor } from './ToolTips';

interface Props {
  /**
   * Until there is a player only the avatar is left out; the wallet and the steps are drawn with
   * undefined.
   */
  player?: Player;
  onAddCoinsTap: () => void;
  onLeaguesPress: () => void;
  onStepsPress: () => void;
}

/** The player, between the leagues and the battle coins, and the steps below. */
export const Header = ({ player, onAddCoinsTap, onLeaguesPress, onStepsPress }: Props) => (
  <View style={styles.header}>
    <View style={styles.row}>
      <LeaguesButton onLeaguesPress={onLeaguesPress} style={styles.side} />
      {player && <PlayerAvatar player={player} size={64} gradientStyle={NftBattleV2Style} />}
      <BattleWallet battleCoins={player?.battle_coins} onAddCoinsTap={onAddCoinsTap} style={styles.side} />
    </View>
    <TooltipAnchor type={TooltipType.STEPS}>
      <Steps player={player} onPress={onStepsPress} />
    </TooltipAnchor>
  </View>
);

/**
 * Both sides take flex 1, so equal widths keep the avatar in the middle whatever they contain.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', zIndex: 1, pointerEvents: 'box-none' },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingHorizontal: rem(16),
  },
  side: { flex: 1 },
});
