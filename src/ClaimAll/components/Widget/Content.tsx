import { Active } from './States/Active';
import { Burning } from './States/Burning';
import { NotConnected } from './States/NotConnected';
import { Zero } from './States/Zero';
import { ZeroWithGetMore } from './States/ZeroWithGetMore';

interface Props {
  /** Absent until all sources have answered. */
  displayingMintedRoziv?: number;
  isMintedMoreThanZero: boolean;
  isBurningActive: boolean;
  /** In seconds. */
  burnWillStartAfter: number;
  isRavovozodConnected: boolean;
  isAllowedClaimWithNoRavovozodApp: boolean;
  isFraudCheckPassed: boolean;
  isCtaDisabled: boolean;
  handlePressClaim: () => void;
}

/** Picks the widget's face. */
export function Content({ displayingMintedRoziv, isCtaDisabled, ...props }: Props) {
  const needsApp = !props.isAllowedClaimWithNoRavovozodApp;
  if (needsApp && !props.isRavovozodConnected)
    return <NotConnected displayingMintedRoziv={displayingMintedRoziv} />;
  const offer = { displayingMintedRoziv, isCtaDisabled, onPress: props.handlePressClaim };
  if (displayingMintedRoziv === undefined) return <Active {...offer} />;
  if (!props.isMintedMoreThanZero) {
    return needsApp ? (
      <Zero isFraudCheckPassed={props.isFraudCheckPassed} />
    ) : (
      <ZeroWithGetMore isCtaDisabled={isCtaDisabled} />
    );
  }
  return props.isBurningActive ? (
    <Burning {...offer} secondsLeft={props.burnWillStartAfter} />
  ) : (
    <Active {...offer} />
  );
}
