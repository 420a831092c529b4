import { useEffect, useState } from 'react';
import { getTotalMintedAmount } from 'src/shared/chain/balances/balancesSelectors';
import { useStepsPerRoziv } from 'src/shared/chain/rozivNetwork/useStepsPerRoziv';
import { useAppSelector } from 'src/shared/store/hooks';
import { BN } from 'src/utils/decimal';
import { useBurnTimer } from '../../../hooks/useBurnTimer';
import { getMintedAmount } from '../../../store/amountSelectors';
import { ClaimingState, ClaimingType } from '../../../store/claimings';
import { useClaimAllFeature } from '../../../flags';
import { EVAPORATION_DELAY } from './ClaimCard';
import type { ClaimCardConfig } from './ClaimCardConfig';
import { useCardConfig } from './useCardConfig';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimStepsConfig.title',
    defaultMessage: 'WALKING',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimStepsConfig.subtitle',
    defaultMessage: 'Walk more to start earning $ROZIV',
  },
};

export function useClaimStepsConfig(): ClaimCardConfig {
  const available = useAppSelector(getMintedAmount).human;
  const total = useAppSelector(getTotalMintedAmount)?.human ?? '0';
  const stepsPerRoziv = useStepsPerRoziv();
  const { isBurningEnabled } = useClaimAllFeature();
  const hasBurningStarted = useBurnTimer(({ burnWillStartAfter }) => burnWillStartAfter < 0);
  const isBurning = new BN(available).gt(0) && isBurningEnabled && hasBurningStarted;

  // A burning card opens with all that was minted. What has evaporated of it then counts away before the user's eyes.
  const [isEvaporating, setEvaporating] = useState(isBurning);
  useEffect(() => {
    if (!isEvaporating) return;
    const timer = setTimeout(() => setEvaporating(false), EVAPORATION_DELAY);
    return () => clearTimeout(timer);
  }, [isEvaporating]);

  const config = useCardConfig(ClaimingType.STEPS, messages, isBurning);
  const isEmpty = config.state === ClaimingState.UNCLAIMABLE;
  // This comes on top of the card's own amount, which a swipe may hold in place meanwhile.
  const evaporating = isEvaporating ? new BN(total).minus(available) : 0;
  const amount = new BN(config.amount).plus(evaporating).toNumber();
  return {
    ...config,
    amount,
    isBurning,
    steps: isEmpty ? undefined : stepsPerRoziv?.times(amount).toNumber(),
  };
}
