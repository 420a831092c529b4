/*
 * Shows the portfolio's balance as a half ring with figures, in one of three views. The chosen
 * view is the only state kept here: it determines the slices and the type of figures. Taps on
 * slices set it directly, while keyboards and screen readers step through the views with a
 * separate control.
 */
import { useMemo, useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { assistivePress } from 'platform/assistivePress';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useMultichainToken } from '../../../hooks/useMultichainToken';
import { ROZIV } from '../../../store/multichainSelectors';
import { BalanceInfo, BalanceInfoType } from '../../shared/BalanceInfo';
import { PieChart } from '../../shared/PieChart';
import type { Slice } from '../../shared/PieChart/geometry';
import { useFiguresPlace, useRingSize } from '../../shared/PieChart/ringSize';
import { BatchIcon } from './BatchIcon';
import { useData } from './useData';

const messages = {
  next: {
    id: 'MultichainPortfolio.components.Portfolio.BalanceChart.index.next',
    defaultMessage: 'Show the next balance',
  },
};

const { TOTAL, TOTAL_ROZIV, TOTAL_OTHERS } = BalanceInfoType;
/**
 * The order in which the control steps through the views; after the last one it starts again with
 * the first.
 */
const VIEWS = [TOTAL, TOTAL_ROZIV, TOTAL_OTHERS];

const OTHERS = 'others';
const rozivColors = ['rgb(255, 39, 132)', 'rgb(199, 26, 100)'] as const;
const othersColors = ['rgb(255, 39, 233)', 'rgb(159, 114, 255)'] as const;
const faintColors = ['rgba(255, 255, 255, 0.2)', 'rgba(255, 255, 255, 0.2)'] as const;

/**
 * Here toAngle counts from fromAngle. In the total view Roziv takes 0 to 120, a gap of 10 follows,
 * and the others take 130 to 180, as 130 + 50. For the others' view Roziv shrinks to a faint 10,
 * and the tokens' own slices follow; without any, only the faint slice is left.
 */
function getSlices(view: BalanceInfoType, iconUrl: string | undefined, otherTokens: Slice[]): Slice[] {
  const roziv = { id: ROZIV, fromAngle: 0, colors: rozivColors, iconUrl };
  const others = { id: OTHERS, colors: othersColors };
  if (view === TOTAL)
    return [
      { ...roziv, toAngle: 120 },
      { ...others, fromAngle: 130, toAngle: 50 },
    ];
  if (view === TOTAL_ROZIV)
    return [
      { ...roziv, toAngle: 160 },
      { ...others, fromAngle: 170, toAngle: 10 },
    ];
  return [{ ...roziv, toAngle: 10, colors: faintColors }, ...otherTokens];
}

/** All that the user has, Roziv alone, or the other tokens one by one: a tap on the ring changes between them. */
export function BalanceChart() {
  const { formatMessage } = useIntl();
  const ring = useRingSize();
  const [view, setView] = useState(TOTAL);
  const iconUrl = useMultichainToken(ROZIV)?.icon_thumb_url;
  const otherTokens = useData();
  const slices = useMemo(() => getSlices(view, iconUrl, otherTokens), [view, iconUrl, otherTokens]);

  // Any slice that isn't Roziv stands for the others, be it the joint one or a single token. A tap
  // on the part already chosen leads back to the total.
  const choose = ({ id }: Slice) => {
    const chosen = id === ROZIV ? TOTAL_ROZIV : TOTAL_OTHERS;
    setView(chosen === view ? TOTAL : chosen);
  };
  // Only a finger can aim at a slice: keyboards and screen readers go through the views in turn.
  const control = assistivePress(() => setView(VIEWS[(VIEWS.indexOf(view) + 1) % VIEWS.length]!));
  // Only the joint slice has this id and shows a count; Roziv and single tokens show their own
  // icons.
  const renderIcon = ({ id, iconUrl: uri }: Slice) =>
    id === OTHERS ? (
      <BatchIcon count={otherTokens.length} />
    ) : (
      <FastImage source={{ uri }} resizeMode="contain" style={styles.icon} />
    );

  // The control fills the chart's area but takes no pointer events, so touches reach the ring. The
  // key on BalanceInfo mounts it anew with each view, and no state is carried over from the last
  // one.
  return (
    <View style={styles.chart}>
      <View
        {...control}
        aria-label={formatMessage(messages.next)}
        style={[StyleSheet.absoluteFill, styles.control, control.style]}
      />
      <PieChart {...ring} data={slices} onPress={choose} onRenderIcon={renderIcon} />
      <View style={useFiguresPlace()}>
        <BalanceInfo key={view} type={view} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { alignItems: 'center' },
  control: { pointerEvents: 'none' },
  icon: { width: rem(24), height: rem(24), borderRadius: rem(12) },
});
