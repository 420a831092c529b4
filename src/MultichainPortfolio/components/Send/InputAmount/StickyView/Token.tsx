/*
 * Shows a pressable row with a token's logo and symbol at the start, and at the end its balance on
 * one network, as an amount and in fiat. The parent passes both records in, and the balance is
 * looked up here by the token's symbol and the network's id.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { TokenLogo } from 'src/Portfolio/components/FT/TokenLogo';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useMultichainTokenBalanceOnNetwork } from '../../../../hooks/useNetworksOfToken';
import type { MultichainTokenRecord, NetworkRecord } from '../../../../store/records';

/**
 * Six decimals at most are shown, so 1.23456789 reads 1.234568 in English, and a balance as small
 * as 0.0000001 reads 0.
 */
const messages = {
  amount: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.Token.amount',
    defaultMessage: '{amount, number, ::.######}',
  },
  fiat: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.Token.fiat',
    defaultMessage: '{fiatBalance, number, ::.######} {fiatCurrency}',
  },
};

interface Props {
  token: MultichainTokenRecord;
  network: NetworkRecord;
  /**
   * Runs for a press anywhere on the row, the balance included.
   */
  onPress: () => void;
}

/** What is sent, and how much of it lies on the network. */
export function Token({ token, network, onPress }: Props) {
  // These figures are for display. The sticky view takes the exact one from the same hook when it
  // compares the balance with the amount.
  const {
    tokenBalance: amount,
    fiatBalance,
    fiatCurrency,
  } = useMultichainTokenBalanceOnNetwork(token.symbol, network.id);
  return (
    <TouchableOpacity role="button" activeOpacity={0.7} onPress={onPress} style={styles.row}>
      <TokenLogo tokenIcon={token.icon_thumb_url} chainIcon={network.icon_thumb_url} />
      <TextStyles.CalloutL>{token.symbol}</TextStyles.CalloutL>
      <Icon type={IconType.CHEVERON_DOWN} />
      <View style={styles.balance}>
        <FittedLine as={TextStyles.CalloutL}>
          <FormattedMessage {...messages.amount} values={{ amount }} />
        </FittedLine>
        <FittedLine as={TextStyles.Footnote} style={styles.fiat}>
          <FormattedMessage {...messages.fiat} values={{ fiatBalance, fiatCurrency }} />
        </FittedLine>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The balance takes the width that the logo, the symbol and the chevron leave, and lines up at the
 * far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8), minHeight: rem(44) },
  balance: { flex: 1, alignItems: 'flex-end' },
  fiat: { color: Colors.white60 },
});
