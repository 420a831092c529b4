/*
 * Ends the summary with a single button whose words depend on the outcome and on whether anything
 * was at stake. It fades in with the reveal and hands a press on only after that is complete.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Button, rem } from 'src/shared/design';
import { BattleOutcome } from '../../../store/enums';
import type { Progress } from './types';
import { useFadeIn } from './useFadeIn';

const messages = {
  claimRewards: {
    id: 'Nft.components.Battle.BattleSummary.ClaimRewardsButton.claimRewards',
    defaultMessage: 'Claim prize',
  },
  close: { id: 'Nft.components.Battle.BattleSummary.ClaimRewardsButton.close', defaultMessage: 'Close' },
  refund: { id: 'Nft.components.Battle.BattleSummary.ClaimRewardsButton.refund', defaultMessage: 'Refund' },
  next: { id: 'Nft.components.Battle.BattleSummary.ClaimRewardsButton.next', defaultMessage: 'Next Battle' },
};

interface Props {
  battleOutcome: BattleOutcome;
  isFree: boolean;
  isBusy: boolean;
  onTap: () => void;
  /** Nothing can be pressed before it has ended. */
  reveal: Progress;
}

/**
 * Free comes first, so a free victory offers the next battle, not a prize. What is neither victory
 * nor draw, an ongoing battle included, gets the closing label.
 */
function getLabel({ isFree, battleOutcome }: Props) {
  if (isFree) return messages.next;
  if (battleOutcome === BattleOutcome.VICTORY) return messages.claimRewards;
  return battleOutcome === BattleOutcome.DRAW ? messages.refund : messages.close;
}

/** The way out of a battle. */
export function ClaimRewardsButton(props: Props) {
  const { isBusy, onTap, reveal } = props;
  const faded = useFadeIn(reveal);
  const press = () => {
    // Read at the moment of the press. At 0.99 a press is dropped, not kept for later.
    if (reveal.get() === 1) onTap();
  };
  return (
    <Animated.View style={[styles.button, faded]}>
      <Button loading={isBusy} onPress={press}>
        <FormattedMessage {...getLabel(props)} />
      </Button>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ button: { margin: rem(16) } });
