export interface BarData {
  /** 0 or more. */
  value: number;
  /** The fill's colours at its bottom and at its top, as "#rrggbb" or "#rrggbbaa". */
  colors: readonly [string, string];
  /** How round the upper corners are. */
  cornerRadius: number;
  xAxis: {
    /** A bar whose key stays is not raised again. */
    key?: string;
    label: string;
    color: string;
    font: 'bold' | 'regular';
  };
}

/** How the plot's width is shared out: each bar stands in the middle of a slot of both. */
export interface Slots {
  barWidth: number;
  barSpacing: number;
}

export const getBarKey = ({ xAxis }: BarData) => `bar-${xAxis.key ?? xAxis.label}`;

export const getBarLeft = (index: number, { barWidth, barSpacing }: Slots) =>
  index * barWidth + (index + 0.5) * barSpacing;

/** The value at which the axis ends. */
export const getMaximum = (data: readonly BarData[]): number =>
  Math.max(0, ...data.map(({ value }) => value));
