import type { ComponentProps } from 'react';
import { TextStyles } from 'src/shared/design';
import { TickerLabel } from '../../TickerLabel';

type Props = Pick<ComponentProps<typeof TickerLabel>, 'value' | 'currency' | 'testID'>;

/** An amount of a quote. When a new quote changes it, it waits until the change has been noticed, and counts. */
export const QuoteTicker = ({ currency, ...props }: Props) => (
  <TickerLabel
    {...props}
    currency={currency}
    LabelComponent={currency === 'usd' ? TextStyles.Footnote : TextStyles.CalloutL}
    maxPrecision={4}
    delay={2000}
    shouldScale
    applyStartOffset
  />
);
