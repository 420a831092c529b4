import type { Reading } from 'src/shared/store/reading';
import { Active } from './States/Active';
import { Burning } from './States/Burning';
import { NotConnected } from './States/NotConnected';
import { Zero } from './States/Zero';
import { ZeroWithGetMore } from './States/ZeroWithGetMore';

interface Props {
  /** Whether all sources have answered. */
  total: Reading;
  isMintedMoreThanZero: boolean;
  isBurningActive: boolean;
  isRavovozodConnected: boolean;
  isAllowedClaimWithNoRavovozodApp: boolean;
  isFraudCheckPassed: boolean;
  isCtaDisabled: boolean;
  handlePressClaim: () => void;
}

/** Picks the widget's face. */
export function Content({ total, isCtaDisabled, ...props }: Props) {
  const needsApp = !props.isAllowedClaimWithNoRavovozodApp;
  if (needsApp && !props.isRavovozodConnected) return <NotConnected total={total} />;
  const offer = { total, isCtaDisabled, onPress: props.handlePressClaim };
  if (!total.isKnown) return <Active {...offer} />;
  if (!props.isMintedMoreThanZero) {
    return needsApp ? (
      <Zero isFraudCheckPassed={props.isFraudCheckPassed} />
    ) : (
      <ZeroWithGetMore isCtaDisabled={isCtaDisabled} />
    );
  }
  return props.isBurningActive ? <Burning {...offer} /> : <Active {...offer} />;
}
