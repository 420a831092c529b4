import { memo, useDeferredValue, type ComponentProps } from 'react';
import { useTotalClaimableBalance } from 'src/ClaimAll/hooks/useTotalInterest';
import { jarCreation } from 'src/shared/testIds';
import { AnimatedInterest } from './AnimatedInterest';

type Look = Pick<ComponentProps<typeof AnimatedInterest>, 'inputStyle' | 'style'>;

const Figure = memo(AnimatedInterest);

/** The running figure of a Grow home: a tick redraws only this, at low priority, so that gestures stay smooth. */
export function ClaimableInterest(look: Look) {
  const amount = useDeferredValue(useTotalClaimableBalance().localComputedInterest.human);
  return <Figure {...look} amount={amount} isForL1Page testID={jarCreation.claimableAnimatedInterest} />;
}
