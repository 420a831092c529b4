/*
 * Puts a header above a horizontal list and sends their presses either to the caller or to the
 * tooltips. The tooltip state comes from one hook, reaches the children through the ToolTips
 * context and is changed here by the wrapped handlers. Handlers that need no wrapping travel on to
 * the list in the rest props.
 */
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useTabBarInset } from 'src/shared/navigation/tabBar';
import { nftEvent } from '../../../../events';
import { useNftBattleTooltips } from '../../../../hooks/useNftBattleTooltips';
import { usePlayer } from '../../../../hooks/usePlayer';
import { TooltipType } from '../../../../store/nftGameSlice';
import type { Legs, Player } from '../../../../store/records';
import { Header } from './Header';
import { NftHorizontalList } from './NftHorizontalList';
import { ToolTips } from './ToolTips';

interface Props {
  onLeaguesPress: () => void;
  onAddCoinsTap: () => void;
  onJoinBattleTap: (legs: Legs, player: Player) => void;
  onNftTap: (legs: Legs) => void;
  onStatsPress: (legs: Legs) => void;
  onAdRefillPress: (legs: Legs) => void;
  onFreeRechargePress: (legs: Legs) => Promise<void>;
  onLevelUpPress: (legs: Legs) => void;
}

/** The player and the legs, with the tooltips that explain them. */
export function RozivNftBattleListV2({
  onLeaguesPress,
  onAddCoinsTap,
  onJoinBattleTap,
  onLevelUpPress,
  ...handlers
}: Props) {
  const player = usePlayer();
  const tooltips = useNftBattleTooltips();
  const { setTooltip, handleLevelUpAvailableAnimationFinished } = tooltips;
  const marginBottom = useTabBarInset() + rem(16);

  // Returns a handler instead of being one: the outer call happens while rendering, the inner
  // function runs on the press, records the event and then shows the tooltip.
  const explain = (type: TooltipType, event: string) => () => {
    analytics.trackEvent(event);
    setTooltip(type);
  };
  const join = (legs: Legs) => {
    // The caller is promised a real player, so without one the press does nothing, and a tooltip
    // that is showing stays.
    if (!player) return;
    setTooltip(TooltipType.NONE);
    onJoinBattleTap(legs, player);
  };
  const levelUp = (legs: Legs) => {
    // Put away first, so the tooltip does not linger over whatever the caller opens.
    setTooltip(TooltipType.NONE);
    onLevelUpPress(legs);
  };

  return (
    <ToolTips value={tooltips}>
      <View style={[styles.list, { marginBottom }]}>
        <Header
          player={player}
          onAddCoinsTap={onAddCoinsTap}
          onLeaguesPress={onLeaguesPress}
          onStepsPress={explain(TooltipType.STEPS, nftEvent.NFT_BATTLE_MAINSCREEN_STEPSTOOLTIP)}
        />
        <NftHorizontalList
          {...handlers}
          player={player}
          onJoinBattleTap={join}
          onPowerPress={explain(TooltipType.POWER, nftEvent.NFT_BATTLE_MAINSCREEN_POWERTOOLTIP)}
          onEnergyPress={explain(TooltipType.ENERGY, nftEvent.NFT_BATTLE_MAINSCREEN_ENERGYTOOLTIP)}
          onLevelUpPress={levelUp}
          onLevelUpAvailableAnimationFinished={handleLevelUpAvailableAnimationFinished}
        />
      </View>
    </ToolTips>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
