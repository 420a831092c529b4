/*
 * Shows a transfer as two cards side by side, with an arrow over the gap between them. The first
 * has the token, its amount and, where a price is known, its worth; the second has the recipient's
 * picture and shortened address. The network from useNetwork serves both: as the badge on the
 * token, and as the wallet's name and fallback picture for the recipient.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { mirrored } from 'libs/design-kit/mirrored';
import { shortenAddress } from 'src/shared/chain/addresses';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useFiatPrice } from 'src/shared/hooks/useFiatPrice';
import { useMetadata } from 'src/shared/hooks/useMetadata';
import { ExchangeInfoItemBackground } from 'src/shared/ui/ExchangeInfoItemBackground';
import type { Tokens } from 'src/utils/decimal';

import { useNetwork } from '../../hooks/Send/useNetwork';
import { TokenLogo } from './TokenLogo';

/**
 * Amount and worth have at most six decimals and no padding zeros: 2.5 stays 2.5, while 0.1234567
 * becomes 0.123457. A value such as 0.0000001 is therefore shown as 0.
 */
const messages = {
  amount: {
    id: 'Portfolio.components.FT.Transaction.amount',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  fiat: {
    id: 'Portfolio.components.FT.Transaction.fiat',
    defaultMessage: '{fiatPrice, number, ::.######} USD',
  },
  wallet: { id: 'Portfolio.components.FT.Transaction.wallet', defaultMessage: '{name} wallet' },
};

interface Props {
  amount: Tokens;
  symbol: string;
  address: string;
  /**
   * Falls back to the network's icon when undefined. The recipient's logo gets no chain icon, so
   * TokenLogo draws it whole, without a notch.
   */
  avatar?: string;
}

/** What goes to whom, as two cards. */
export function Transaction({ amount, symbol, address, avatar }: Props) {
  const network = useNetwork();
  // May be undefined. TokenLogo then draws no token picture but keeps its size, so the text below
  // does not move.
  const token = useMetadata(symbol);
  // Only useFiatPrice() is the hook; the second call runs the function it returns. Without a
  // result, the caption with the worth is left out.
  const worth = useFiatPrice()(amount, symbol);

  return (
    <View style={styles.pair}>
      <View style={styles.card}>
        <ExchangeInfoItemBackground />
        <TokenLogo tokenIcon={token?.icon_url} chainIcon={network.iconUrl} />
        <TextStyles.CalloutM style={styles.title}>
          <FormattedMessage {...messages.amount} values={{ amount, symbol }} />
        </TextStyles.CalloutM>
        {worth && (
          <FittedLine as={TextStyles.Footnote} style={styles.caption}>
            <FormattedMessage {...messages.fiat} values={{ fiatPrice: worth.toString() }} />
          </FittedLine>
        )}
      </View>
      <View style={styles.card}>
        <ExchangeInfoItemBackground side="buy" />
        <TokenLogo tokenIcon={avatar ?? network.iconUrl} />
        <TextStyles.CalloutM style={styles.title}>{shortenAddress(address)}</TextStyles.CalloutM>
        <TextStyles.Footnote style={styles.caption}>
          <FormattedMessage {...messages.wallet} values={{ name: network.name }} />
        </TextStyles.Footnote>
      </View>
      <View style={[styles.arrow, mirrored]}>
        <Icon type={IconType.ARROW_RIGHT} />
      </View>
    </View>
  );
}

/**
 * Both cards have flex 1 and so equal widths, which puts the centre of the pair in the middle of
 * the gap. The arrow's layer fills the whole pair to find that centre, comes last to lie on top,
 * and lets touches through to the cards.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: rem(8) },
  card: { flex: 1, alignItems: 'center', paddingHorizontal: rem(16), paddingVertical: rem(20) },
  title: { marginTop: rem(12), textAlign: 'center' },
  caption: { marginTop: rem(4), textAlign: 'center', color: Colors.white80 },
  arrow: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
