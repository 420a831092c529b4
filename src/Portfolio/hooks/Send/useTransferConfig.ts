import { getRozivDecimals } from 'src/shared/chain/balances/balancesSelectors';
import { useAccount } from 'src/shared/hooks/useAccount';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { useAppSelector } from 'src/shared/store/hooks';
import { getHumanAmount } from 'src/utils/amounts';
import type { Tokens } from 'src/utils/decimal';

const feature_send_meta = featureFlag('feature_send_meta', false);
const feature_send_meta_reservation_amount = featureFlag('feature_send_meta_reservation_amount', '0');

interface TransferConfig {
  /** Transfers go through the relayer. */
  isMetaEnabled: boolean;
  /** The Roziv that are then held back for its fee. */
  reservationAmount?: Tokens;
}

export function useTransferConfig(): TransferConfig {
  const isMetaEnabled = useFeatureFlag(feature_send_meta);
  const common = useFeatureFlag(feature_send_meta_reservation_amount);
  const decimals = useAppSelector(getRozivDecimals);
  const own = getHumanAmount(useAccount()?.relayer_nep141_transfer_reservation_amount ?? 0, decimals);
  if (!isMetaEnabled) return { isMetaEnabled };
  return { isMetaEnabled, reservationAmount: own.gt(0) ? own.toString() : common };
}
