/*
 * Picks the kind of transfer that fits the token and renders its swipe. The network's interface is
 * looked at first: near takes one path for tokens and coin alike. Any other interface is taken as
 * EVM, where the token's type decides between a contract's token and the network's coin.
 */
import { useMultichainToken } from '../../../../../../hooks/useMultichainToken';
import type { Transfer } from '../Transaction';
import type { Order } from './entities';
import { useErc20MetaTransaction } from './useErc20MetaTransaction';
import { useEvmMetaTransaction } from './useEvmMetaTransaction';
import { useNep141MetaTransaction } from './useNep141MetaTransaction';
import type { TransferEvents } from './useTransferCallbacks';

type Props = { order: Order } & TransferEvents;

/**
 * The hooks return elements, so each can be a component's whole body. Separate components let the
 * kind be chosen by a condition, which React forbids for direct hook calls.
 */
const Nep141Transfer = ({ order, ...events }: Props) => useNep141MetaTransaction(order, events);
const Erc20Transfer = ({ order, ...events }: Props) => useErc20MetaTransaction(order, events);
const EvmTransfer = ({ order, ...events }: Props) => useEvmMetaTransaction(order, events);

/** The swipe that sends, for the token as it is on the chosen network. */
export function MetaTransaction({ symbol, network, amount, address, ...events }: Transfer & TransferEvents) {
  const token = useMultichainToken(symbol)?.tokens.entities[network.id];
  if (!token) return null;
  const order = { token, amount, address };
  if (network.interface === 'near') return <Nep141Transfer order={order} {...events} />;
  return token.type === 'fungible_token' ? (
    <Erc20Transfer order={order} {...events} />
  ) : (
    <EvmTransfer order={order} {...events} />
  );
}
