import type { Id } from 'src/utils/ids';
import { useTokenRewardClaimMetaTransaction } from '../../hooks/useTokenRewardClaimMetaTransaction';

interface Props {
  rewardId: Id;
  lessonId: Id;
  onClaim: () => void;
  onError: (error?: unknown) => void;
}

/** Claims a reward through the relayer. Each visit begins with a quote of its own. */
export const MetaTransactionView = ({ onClaim, onError, ...claim }: Props) =>
  useTokenRewardClaimMetaTransaction(claim, onClaim, onError).render();
