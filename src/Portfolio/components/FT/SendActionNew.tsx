import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { FeeableActionOnNear } from 'src/shared/ui/FeeableActionOnNear/FeeableActionOnNear';
import type { Tokens } from 'src/utils/decimal';
import type { TransferTrace } from '../../store/send/sendSlice';
import type { TokenRow } from '../../store/tokenRows';
import { useNep141MetaTransaction } from './useNep141MetaTransaction';

interface Props {
  token: TokenRow;
  /** What the recipient gets. */
  amount: Tokens;
  receiverId: string;
  /** It has ended: until the result covers the summary, nothing in it changes. */
  isOver: boolean;
  /** Only of NEAR: the store knows of a relayed run by itself. */
  onStart: () => void;
  onSent: (trace: TransferTrace) => void;
  onSuccess: () => void;
  onFailure: (error: unknown) => void;
}

/** The fee and the swipe while transfers are relayed. */
export function SendActionNew({ token, onStart, onSent, ...transfer }: Props) {
  const { render } = useNep141MetaTransaction({ token, onSent, ...transfer });
  return token.symbol === TokenSymbol.NEAR ? (
    <FeeableActionOnNear {...transfer} onStart={onStart} onSigned={(hash) => onSent({ hash })} />
  ) : (
    render()
  );
}
