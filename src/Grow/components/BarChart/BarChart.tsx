/*
 * Draws a bar chart in layers: axes and grid lines in an Svg, the bars in a view laid over the
 * whole chart, amounts at the right edge and labels below. The measured width of the amounts
 * decides the plot's width, and this the slots that grid, bars and labels share. Wider amounts
 * therefore narrow everything beside them once they are measured.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { getMaximum, type BarData } from './BarData';
import { Bars } from './Bars';
import { XAxisLabels, YAxisLabels } from './labels';
import { Axises, VerticalGrids } from './lines';

/** Kept free for the labels, beside the plot and below it. */
const MARGIN = 30;

interface Props {
  /** From left to right; one at least. */
  data: readonly BarData[];
  width: number;
  height: number;
}

export function BarChart({ data, width, height }: Props) {
  const { formatNumber } = useIntl();
  const [labels, onLayout] = useOnLayout();
  const maximum = getMaximum(data);
  // In a width of 330, amounts 42 wide leave a plot of 288; narrower ones than 30 still take 30.
  const plot = { width: width - Math.max(labels.width, MARGIN), height: height - MARGIN };
  // 12 bars in a plot of 288 get slots of 24: 14.4 of bar and 9.6 of space. An empty list would
  // divide by zero.
  const slot = plot.width / data.length;
  const slots = { barWidth: 0.6 * slot, barSpacing: 0.4 * slot };
  // Read out in place of the drawing, one line for each bar, rounded like the amounts on the axis.
  const figures = data.map(({ xAxis, value }) => `${xAxis.label}: ${formatNumber(Math.round(value))}`);
  return (
    <View accessible role="img" aria-label={figures.join('\n')} style={[leftToRight, { width }]}>
      <Svg width={width} height={plot.height}>
        <Axises {...plot} />
        <VerticalGrids numbers={data.length} height={plot.height} {...slots} />
      </Svg>
      <View style={StyleSheet.absoluteFill}>
        <Bars data={data} width={width} height={plot.height} {...slots} />
      </View>
      <YAxisLabels data={[maximum, maximum / 2, 0]} height={plot.height} onLayout={onLayout} />
      <XAxisLabels data={data} width={width} {...slots} />
    </View>
  );
}
