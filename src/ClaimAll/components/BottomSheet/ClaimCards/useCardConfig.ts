import { useIntl, type MessageDescriptor } from 'react-intl';
import { useAppSelector } from 'src/shared/store/hooks';
import { messages as faceMessages } from 'src/shared/ui/StateFace';
import { BN } from 'src/utils/decimal';
import { useIsSheetClosing, useKept } from '../../../hooks/useKept';
import { getCardStates, getLockedCards, getOwed } from '../../../store/cardSelectors';
import { ClaimingState, getClaimingProgress, type ClaimingType } from '../../../store/claimings';
import { getIsOfferKnown } from '../../../store/knownSources';
import { getGradientImage, getImage, getMaskTitle, type ClaimCardConfig } from './ClaimCardConfig';

/** What all cards have in common. A sheet that slides out, or a claim that has begun, keeps what they show. */
export function useCardConfig(
  type: ClaimingType,
  texts: { title: MessageDescriptor; subtitle: MessageDescriptor },
  /** What the source owes is evaporating. */
  isBurning = false,
): ClaimCardConfig {
  const { formatMessage } = useIntl();
  const isClosing = useIsSheetClosing();
  const current = useAppSelector((root) => getCardStates(root)[type]) ?? ClaimingState.UNCLAIMABLE;
  const evaporating = isBurning && current === ClaimingState.CLAIMABLE;
  const state = useKept(evaporating ? ClaimingState.BURNING : current, isClosing);
  // A source that has paid is empty when it is read again. Its card goes on telling what it paid.
  const isTakenAlong = useAppSelector((root) => getClaimingProgress(root)[type] !== undefined);
  const owed = useAppSelector((root) => new BN(getOwed(root)[type]).toNumber());
  const amount = useKept(owed, isTakenAlong || isClosing);

  const isKnown = useAppSelector(getIsOfferKnown(type));
  const isLocked = useAppSelector(getLockedCards).includes(type);
  const subtitle = isKnown ? texts.subtitle : faceMessages.errorDescription;

  const maskTitle = getMaskTitle(state);
  return {
    state,
    title: formatMessage(texts.title),
    subtitle: isLocked ? undefined : formatMessage(subtitle),
    isUnread: !isKnown,
    amount,
    isBurning: false,
    image: getImage(type, state),
    hasMask: maskTitle !== undefined,
    gradientImage: getGradientImage(state),
    maskTitle: maskTitle ? formatMessage(maskTitle) : '',
  };
}
