import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { analytics } from 'src/shared/analytics/analytics';
import { nftEvent } from '../../../../events';
import type { Legs } from '../../../../store/records';
import { TooltipType } from '../../../../store/nftGameSlice';
import { Energy, Power } from './NftMetaItem';
import { TooltipAnchor } from './ToolTips';

interface Props {
  nft: Legs;
  /** Without them the figures take no presses. */
  onPowerPress?: () => void;
  onEnergyPress?: () => void;
}

/** Power and energy of a pair. */
export function NftMetaContainer({ nft, onPowerPress, onEnergyPress }: Props) {
  useEnergyReport(nft);
  return (
    <View style={styles.row}>
      <TooltipAnchor type={TooltipType.POWER} style={styles.figure}>
        <Power legs={nft} onPress={onPowerPress} />
      </TooltipAnchor>
      <TooltipAnchor type={TooltipType.ENERGY} style={styles.figure}>
        <Energy legs={nft} onPress={onEnergyPress} />
      </TooltipAnchor>
    </View>
  );
}

/** Tells when the energy of one and the same pair has run out or is whole again. */
function useEnergyReport({ id, current_energy, max_energy }: Legs): void {
  const last = useRef({ id, current_energy });
  useEffect(() => {
    const before = last.current;
    last.current = { id, current_energy };
    if (before.id !== id || before.current_energy === current_energy) return;
    if (current_energy === 0) analytics.trackEvent(nftEvent.NFT_BATTLE_ENERGY_EMPTY);
    else if (current_energy === max_energy) {
      analytics.trackEvent(nftEvent.NFT_BATTLE_ENERGY_REFILLEDCOMPLETELY);
    }
  }, [current_energy, id, max_energy]);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8) },
  // The contents share the room: in a column they would have no height on phones.
  figure: { flex: 1, flexDirection: 'row' },
});
