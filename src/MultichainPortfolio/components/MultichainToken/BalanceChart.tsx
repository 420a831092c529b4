/*
 * Draws the chart on a token's page: a single slice that fills the half ring, the token's icon on
 * it and the figures in their place. Size and position come from the hooks that the portfolio's
 * chart uses, too.
 */
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useMultichainToken } from '../../hooks/useMultichainToken';
import { BalanceInfo, BalanceInfoType } from '../shared/BalanceInfo';
import { PieChart } from '../shared/PieChart';
import { useFiguresPlace, useRingSize } from '../shared/PieChart/ringSize';

const COLORS = ['#B066FC', '#ffffff'] as const;

/** The token's total in a half ring of its own. */
export function BalanceChart({ symbol }: { symbol: string }) {
  // The hook useFiguresPlace is called within the JSX below, so no early return may be put before
  // it.
  const ring = useRingSize();
  // Undefined while the token isn't known; the ring and the figures are drawn all the same.
  const uri = useMultichainToken(symbol)?.icon_thumb_url;
  return (
    <View style={styles.chart}>
      <PieChart
        {...ring}
        data={[{ id: symbol, fromAngle: 0, toAngle: 180, colors: COLORS }]}
        onRenderIcon={() => <FastImage source={{ uri }} style={styles.icon} />}
      />
      <View style={useFiguresPlace()}>
        <BalanceInfo type={BalanceInfoType.TOTAL_OTHERS} symbol={symbol} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center' },
  icon: { width: rem(24), height: rem(24), borderRadius: rem(12) },
});
