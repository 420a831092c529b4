import { memo, type ComponentProps } from 'react';
import { useRunningFigure } from 'src/shared/hooks/useRunningFigure';
import { jarCreation } from 'src/shared/testIds';
import { getLiveInterest } from '../../store/jarsSelectors';
import { AnimatedInterest } from './AnimatedInterest';

type Look = Pick<ComponentProps<typeof AnimatedInterest>, 'inputStyle' | 'style'>;

const Figure = memo(AnimatedInterest);

/** The running figure of a Grow home: a tick redraws only this, a frame after the tick itself. */
export function ClaimableInterest(look: Look) {
  const amount = useRunningFigure(getLiveInterest).human;
  return <Figure {...look} amount={amount} isForL1Page testID={jarCreation.claimableAnimatedInterest} />;
}
