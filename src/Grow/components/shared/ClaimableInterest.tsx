import { memo, useDeferredValue, type ComponentProps } from 'react';
import { useTotalClaimableBalance } from 'src/ClaimAll/hooks/useTotalInterest';
import { jarCreation } from 'src/shared/testIds';
import { AnimatedInterest } from './AnimatedInterest';

type Look = Pick<ComponentProps<typeof AnimatedInterest>, 'inputStyle' | 'style'>;

const Figure = memo(AnimatedInterest);

/** The running figure of a Grow home: all that is drawn again for a tick, and that between two frames. */
export function ClaimableInterest(look: Look) {
  const amount = useDeferredValue(useTotalClaimableBalance().localComputedInterest.human);
  return <Figure {...look} amount={amount} isForL1Page testID={jarCreation.claimableAnimatedInterest} />;
}
