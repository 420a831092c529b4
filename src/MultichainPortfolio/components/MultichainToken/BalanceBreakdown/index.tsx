/*
 * Puts the rows about a token's balance together in one card. Each row gets only the symbol and
 * reads its own figures.
 */
import { FormattedMessage } from 'react-intl';
import { isRoziv } from '../../../hooks/useMultichainToken';
import { Section } from '../Section';
import { Available } from './Available';
import { ChainDistribution } from './ChainDistribution';
import { Growing } from './Growing';
import { Total } from './Total';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.MultichainToken.BalanceBreakdown.index.title',
    defaultMessage: 'Balance Breakdown',
  },
};

/**
 * Growing is mounted for Roziv alone, so its hooks for the jars don't run for other tokens.
 */
export const BalanceBreakdown = ({ symbol }: { symbol: string }) => (
  <Section title={<FormattedMessage {...messages.title} />}>
    <Total symbol={symbol} />
    <Available symbol={symbol} />
    {isRoziv(symbol) && <Growing symbol={symbol} />}
    <ChainDistribution symbol={symbol} />
  </Section>
);
