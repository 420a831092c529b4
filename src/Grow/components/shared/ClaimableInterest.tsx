import { memo, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';
import { useRunningFigure } from 'src/shared/hooks/useRunningFigure';
import { jarCreation } from 'src/shared/testIds';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { useClaimableInterestReading } from '../../hooks/useJarReads';
import { getLiveInterest } from '../../store/jarsSelectors';
import { AnimatedInterest } from './AnimatedInterest';

type Look = Pick<ComponentProps<typeof AnimatedInterest>, 'inputStyle' | 'style'>;

const Figure = memo(AnimatedInterest);

/** The interest that waits to be claimed, on a Grow home. */
export function ClaimableInterest(look: Look) {
  const reading = useClaimableInterestReading();
  return reading.isKnown ? <Running {...look} /> : <UnreadAmount reading={reading} style={styles.unread} />;
}

/** A tick redraws only this, a frame after the tick itself. */
function Running(look: Look) {
  const amount = useRunningFigure(getLiveInterest).human;
  return <Figure {...look} amount={amount} isForL1Page testID={jarCreation.claimableAnimatedInterest} />;
}

const styles = StyleSheet.create({ unread: { width: rem(120), height: rem(24) } });
