import type { ComponentProps } from 'react';
import { TextStyles } from 'src/shared/design';
import { TickerLabel } from '../../TickerLabel';
import { useRises } from './useRises';

type Props = Pick<ComponentProps<typeof TickerLabel>, 'value' | 'currency' | 'testID'>;

/**
 * An amount of a quote. It is never less than what a swipe would pay: a rise shows at once. A fall waits until it has been
 * noticed, and counts.
 */
export const QuoteTicker = ({ currency, ...props }: Props) => (
  <TickerLabel
    key={useRises(props.value ?? 0)}
    {...props}
    currency={currency}
    LabelComponent={currency === 'usd' ? TextStyles.Footnote : TextStyles.CalloutL}
    maxPrecision={4}
    delay={2000}
    shouldScale
    applyStartOffset
  />
);
