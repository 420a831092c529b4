/*
 * Draws two cards side by side, one for the amount sent and one for the recipient, with an icon
 * centred over both. The token and its worth are looked up on each render, and those of the first
 * render are kept in case the token disappears. The icon is an arrow, or a clock while the
 * transfer is processing. The transfer type declared here is also what the details and the swipe
 * take.
 */
import { useState, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { mirrored } from 'libs/design-kit/mirrored';
import { TokenLogo } from 'src/Portfolio/components/FT/TokenLogo';
import { shortenAddress } from 'src/shared/chain/addresses';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { ExchangeInfoItemBackground } from 'src/shared/ui/ExchangeInfoItemBackground';
import type { Tokens } from 'src/utils/decimal';
import { useMultichainToken, useMultichainTokenFiatPriceOf } from '../../../../../hooks/useMultichainToken';
import type { NetworkRecord } from '../../../../../store/records';

const messages = {
  amount: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.Transaction.amount',
    defaultMessage: '{amount, number, ::.######} {symbol}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.Transaction.fiat',
    defaultMessage: '{fiatPrice, number, ::.######} {fiatCurrency}',
  },
  wallet: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.components.Transaction.wallet',
    defaultMessage: '{network} wallet',
  },
};

/**
 * The amount is in whole tokens as the user reads them; the conversion to the smallest units comes
 * later, when the entity is built.
 */
export interface Transfer {
  symbol: string;
  network: NetworkRecord;
  amount: Tokens;
  /** The recipient's. */
  address: string;
}

/** What goes, and where it goes to. */
export function Transaction({
  symbol,
  network,
  amount,
  address,
  processing = false,
}: Transfer & { processing?: boolean }) {
  // Both lookups run before any return, which keeps the order of hooks the same on every render.
  const latest = {
    token: useMultichainToken(symbol),
    worth: useMultichainTokenFiatPriceOf(amount, symbol),
  };
  // Once all of it was sent, the portfolio may no longer list the token.
  const [first] = useState(latest);
  // The two are swapped as a pair, so that a kept token is not shown with a newer worth. If the
  // token is listed at first and gone after the transfer, the card keeps its icon and the worth it
  // had on the first render.
  const { token, worth } = latest.token ? latest : first;
  // Reached only when the token is missing now and was missing on the first render too.
  if (!token) return null;
  // The icon's layer comes last so that it lies over the cards. The arrow has a wrapper for
  // mirroring, which the clock does without because it points nowhere.
  return (
    <View style={styles.row}>
      <Card
        side="sell"
        logo={<TokenLogo tokenIcon={token.icon_thumb_url} chainIcon={network.icon_thumb_url} />}
        title={<FormattedMessage {...messages.amount} values={{ amount, symbol }} />}
        footnote={<FormattedMessage {...messages.fiat} values={worth} />}
      />
      <Card
        side="buy"
        logo={<TokenLogo tokenIcon={network.icon_thumb_url} />}
        title={shortenAddress(address)}
        footnote={<FormattedMessage {...messages.wallet} values={{ network: network.name }} />}
      />
      <View style={styles.middle}>
        {processing ? (
          <Icon type={IconType.CLOCK} color={Colors.yellow} />
        ) : (
          <View style={mirrored}>
            <Icon type={IconType.ARROW_RIGHT} color={Colors.white} />
          </View>
        )}
      </View>
    </View>
  );
}

interface CardProps {
  /**
   * Goes to the background alone: sell for what leaves, buy for where it arrives.
   */
  side: 'buy' | 'sell';
  logo: ReactNode;
  title: ReactNode;
  footnote: ReactNode;
}

/**
 * Title and footnote are nodes, so a formatted message and a plain string such as the shortened
 * address both fit.
 */
const Card = ({ side, logo, title, footnote }: CardProps) => (
  <View style={styles.card}>
    <ExchangeInfoItemBackground side={side} />
    {logo}
    <FittedLine as={TextStyles.CalloutL}>{title}</FittedLine>
    <FittedLine as={TextStyles.Footnote} style={styles.footnote}>
      {footnote}
    </FittedLine>
  </View>
);

/**
 * Equal flex without a minimum width keeps the cards equally wide however long a title is. The
 * middle layer spans the whole row to centre its icon, and lets touches through to what lies
 * below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8) },
  card: { flex: 1, minWidth: 0, alignItems: 'center', gap: rem(4), padding: rem(16) },
  footnote: { color: Colors.white60 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
