import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { UnreadPage } from 'src/shared/ui/Unread';
import {
  isRoziv,
  useMultichainTokenBalanceHuman,
  usePortfolioReading,
} from '../../../hooks/useMultichainToken';
import {
  useMultichainTokenBalanceOnNetwork,
  useMultichainTokenNetwork,
} from '../../../hooks/useNetworksOfToken';
import { getPortfolio, getTokenBalancesOnNetwork } from '../../../store/multichainSelectors';
import type { MultichainTokenRecord, NetworkTokenRecord } from '../../../store/records';
import { Base } from './components/Base';

interface Choice {
  /** The chosen token, by its symbol in the portfolio. */
  symbol?: string;
  onSelect: (symbol: string) => void;
}

interface Props extends Choice {
  /** Leaves only what lies on this network. */
  networkId?: string;
  shouldHighlightRoziv?: boolean;
}

/** The user's tokens, one of which is to be chosen. */
export function TokenSelection({ networkId, shouldHighlightRoziv = false, ...choice }: Props) {
  const reading = usePortfolioReading();
  if (!reading.isKnown) return <UnreadPage reading={reading} />;
  return (
    <View style={styles.list}>
      {networkId ? (
        <NetworkTokenSelection networkId={networkId} {...choice} />
      ) : (
        <MultichainTokenSelection shouldHighlightRoziv={shouldHighlightRoziv} {...choice} />
      )}
    </View>
  );
}

function MultichainTokenSelection({
  symbol,
  shouldHighlightRoziv,
  onSelect,
}: Choice & { shouldHighlightRoziv: boolean }) {
  const { symbols, entities } = useAppSelector(getPortfolio);
  return [...new Set(symbols)].map((key) => (
    <MultichainTokenView
      key={key}
      token={entities[key]!.multichain_token}
      isSelected={key === symbol}
      shouldHighlight={shouldHighlightRoziv && isRoziv(key)}
      onSelect={onSelect}
    />
  ));
}

interface ViewProps<Token> extends Pick<Choice, 'onSelect'> {
  token: Token;
  isSelected: boolean;
}

function MultichainTokenView({
  token: { symbol, name, icon_thumb_url },
  onSelect,
  ...look
}: ViewProps<MultichainTokenRecord> & { shouldHighlight: boolean }) {
  const balance = useMultichainTokenBalanceHuman(symbol);
  return (
    <Base
      {...{ symbol, name }}
      {...balance}
      {...look}
      tokenIcon={icon_thumb_url}
      onPress={() => onSelect(symbol)}
    />
  );
}

function NetworkTokenSelection({ symbol, networkId, onSelect }: Choice & { networkId: string }) {
  const balances = useAppSelector(useMemo(() => getTokenBalancesOnNetwork(networkId), [networkId]));
  return balances.map(({ token, symbol: own }) => (
    <NetworkTokenView
      key={own}
      token={token}
      multichainSymbol={own}
      isSelected={own === symbol}
      onSelect={onSelect}
    />
  ));
}

function NetworkTokenView({
  token: { symbol, name, icon_thumb_url, network_id },
  multichainSymbol,
  isSelected,
  onSelect,
}: ViewProps<NetworkTokenRecord> & { multichainSymbol: string }) {
  const network = useMultichainTokenNetwork(network_id);
  const { exact: _, ...balance } = useMultichainTokenBalanceOnNetwork(multichainSymbol, network_id);
  return (
    <Base
      {...{ symbol, name, isSelected }}
      {...balance}
      tokenIcon={icon_thumb_url}
      networkIcon={network?.icon_thumb_url}
      onPress={() => onSelect(multichainSymbol)}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: rem(8) } });
