import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { Colors } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { GlowingButton } from 'src/shared/ui/GlowingButton';
import { useLegsEnergy } from '../../hooks/useLegs';
import type { Legs, Player } from '../../store/records';
import { AdRefillButton } from '../AdRefillButton';

const messages = {
  buttonTitle: {
    id: 'Nft.components.Battle.JoinBattleButton.buttonTitle',
    defaultMessage: 'Select Battle Arena',
  },
};

interface Props {
  player?: Player;
  nftMeta?: Legs;
  isGlowing?: boolean;
  onTap: (legs: Legs) => void;
  onAdRefillPress?: (legs: Legs) => void;
  /** Ends with the recharge. */
  onFreeRechargePress?: (legs: Legs) => Promise<void>;
}

/** Leads to a battle, or to energy for it where there is some to be had. */
export function JoinBattleButton({
  player,
  nftMeta: legs,
  isGlowing,
  onTap,
  onAdRefillPress,
  onFreeRechargePress,
}: Props) {
  const { hasEnoughEnergy, hasPaidRun, adRefillEnabled } = useLegsEnergy(legs?.id);
  const mayBattle = hasEnoughEnergy || hasPaidRun;
  const [isRecharging, setRecharging] = useState(false);
  const recharge = async (given: Legs) => {
    if (isRecharging) return;
    setRecharging(true);
    await onFreeRechargePress?.(given);
    setRecharging(false);
  };
  const withLegs = (act?: (legs: Legs) => unknown) => () => {
    if (legs) act?.(legs);
  };

  if (!mayBattle && player?.free_recharge_available) {
    return <AdRefillButton freeRecharge loading={isRecharging} onPress={withLegs(recharge)} />;
  }
  if (!mayBattle && adRefillEnabled) return <AdRefillButton onPress={withLegs(onAdRefillPress)} />;
  return (
    <GlowingButton
      glowColor={Colors.pink}
      isGlowing={isGlowing}
      disabled={!mayBattle}
      onPress={withLegs(onTap)}
      testID={heroScreen.joinBattleButton}
    >
      <FormattedMessage {...messages.buttonTitle} />
    </GlowingButton>
  );
}
