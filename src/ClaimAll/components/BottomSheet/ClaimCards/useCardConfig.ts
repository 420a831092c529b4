import { useLayoutEffect } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { BN, type DecimalValue } from 'src/utils/decimal';
import { useIsSheetClosing, useKept } from '../../../hooks/useKept';
import {
  ClaimingState,
  ClaimingsMetaStates,
  claimingsActions,
  getClaimingByType,
  type ClaimingType,
} from '../../../store/claimings';
import {
  getClaimItemState,
  getGradientImage,
  getImage,
  getMaskTitle,
  type ClaimCardConfig,
} from './ClaimCardConfig';

interface Source {
  texts: { title: MessageDescriptor; subtitle: MessageDescriptor };
  /** Whole tokens. */
  amount: DecimalValue;
  /** What the source makes of its card, unless that follows from the amount. */
  state?: ClaimingState;
  /** Its user may not claim it yet. */
  isLocked?: boolean;
}

/** What all cards have in common: the card's state follows its source, until a claim takes the card over. */
export function useCardConfig(type: ClaimingType, { texts, isLocked, ...source }: Source): ClaimCardConfig {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const isClosing = useIsSheetClosing();
  const state = useKept(
    useAppSelector((root) => getClaimingByType(root, type)),
    isClosing,
  );
  const isTakenOver = ClaimingsMetaStates.includes(state);
  // A source that has paid is empty when it is read again. Its card goes on telling what it paid.
  const amount = useKept(new BN(source.amount).toNumber(), isTakenOver);

  const sourceState = isLocked
    ? ClaimingState.UNCLAIMABLE
    : (source.state ?? getClaimItemState(source.amount));
  const isBehind = !isTakenOver && !isClosing && state !== sourceState;
  useLayoutEffect(() => {
    if (isBehind) dispatch(claimingsActions.setClaimingState({ type, state: sourceState }));
  }, [dispatch, isBehind, sourceState, type]);

  const maskTitle = getMaskTitle(state);
  return {
    state,
    title: formatMessage(texts.title),
    subtitle: isLocked ? undefined : formatMessage(texts.subtitle),
    amount,
    isBurning: false,
    image: getImage(type, state),
    hasMask: maskTitle !== undefined,
    gradientImage: getGradientImage(state),
    maskTitle: maskTitle ? formatMessage(maskTitle) : '',
  };
}
