/*
 * Shows how much Roziv is in the jars and what it is worth, or a placeholder as long as the amount
 * hasn't been read. The amount comes from the staked balance, its worth is computed from that
 * amount, and a separate reading tells whether the amount can be shown.
 */
import { FormattedMessage } from 'react-intl';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { useStakedBalance } from 'src/Grow/hooks/useStakedBalance';
import { rem } from 'src/shared/design';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { useMultichainTokenFiatPriceOf } from '../../../hooks/useMultichainToken';
import { Row } from './Row';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Growing.title',
    defaultMessage: 'Growing',
  },
  value: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Growing.value',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.Growing.fiat',
    defaultMessage: '{fiatPrice, number, ::.######} {fiatCurrency}',
  },
};

/** The Roziv in the user's jars. */
export function Growing({ symbol }: { symbol: string }) {
  const { human: amount } = useStakedBalance();
  // Goes whole into the fiat message, so it has to carry fiatPrice and fiatCurrency.
  const worth = useMultichainTokenFiatPriceOf(amount, symbol);
  const reading = useJarsReading();
  const title = <FormattedMessage {...messages.title} />;
  // Without this branch an amount that hasn't been read would look like a real balance. The row
  // then has no fiat line either, as that would rest on the same amount.
  if (!reading.isKnown)
    return (
      <Row
        title={title}
        value={<UnreadAmount reading={reading} style={{ width: rem(96), height: rem(20) }} />}
      />
    );
  return (
    <Row
      title={title}
      value={<FormattedMessage {...messages.value} values={{ amount, symbol }} />}
      fiat={<FormattedMessage {...messages.fiat} values={worth} />}
    />
  );
}
