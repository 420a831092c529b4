import { useMultichainToken } from '../../../../../../hooks/useMultichainToken';
import type { Transfer } from '../Transaction';
import type { Order } from './entities';
import { useErc20MetaTransaction } from './useErc20MetaTransaction';
import { useEvmMetaTransaction } from './useEvmMetaTransaction';
import { useNep141MetaTransaction } from './useNep141MetaTransaction';

interface Ends {
  onSuccess: () => void;
  onFailure: () => void;
}

type Props = { order: Order } & Ends;

const Nep141Transfer = ({ order, onSuccess, onFailure }: Props) =>
  useNep141MetaTransaction(order, onSuccess, onFailure);
const Erc20Transfer = ({ order, onSuccess, onFailure }: Props) =>
  useErc20MetaTransaction(order, onSuccess, onFailure);
const EvmTransfer = ({ order, onSuccess, onFailure }: Props) =>
  useEvmMetaTransaction(order, onSuccess, onFailure);

/** The swipe that sends, for the token as it is on the chosen network. */
export function MetaTransaction({ symbol, network, amount, address, ...ends }: Transfer & Ends) {
  const token = useMultichainToken(symbol)?.tokens.entities[network.id];
  if (!token) return null;
  const order = { token, amount, address };
  if (network.interface === 'near') return <Nep141Transfer order={order} {...ends} />;
  return token.type === 'fungible_token' ? (
    <Erc20Transfer order={order} {...ends} />
  ) : (
    <EvmTransfer order={order} {...ends} />
  );
}
