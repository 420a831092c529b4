import { Total } from './Total';
import { TotalOther } from './TotalOther';
import { TotalOthers } from './TotalOthers';
import { TotalRoziv } from './TotalRoziv';

export enum BalanceInfoType {
  TOTAL,
  TOTAL_ROZIV,
  TOTAL_OTHERS,
}

/** The figures that belong to a view of the chart; with a symbol, those of that token. */
export function BalanceInfo({ type, symbol }: { type: BalanceInfoType; symbol?: string }) {
  if (type === BalanceInfoType.TOTAL) return <Total />;
  if (type === BalanceInfoType.TOTAL_ROZIV) return <TotalRoziv />;
  return symbol ? <TotalOther symbol={symbol} /> : <TotalOthers />;
}
