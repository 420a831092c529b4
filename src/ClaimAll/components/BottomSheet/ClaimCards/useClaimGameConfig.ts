import { useIntl } from 'react-intl';
import { useMount } from 'src/shared/hooks/useMount';
import { useStepsPerRoziv } from 'src/shared/chain/rozivNetwork/useStepsPerRoziv';
import { useTokenRewards } from '../../../hooks/useTokenRewards';
import { ClaimingState, ClaimingType } from '../../../store/claimings';
import type { ClaimCardConfig } from './ClaimCardConfig';
import { useCardConfig } from './useCardConfig';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimGameConfig.title',
    defaultMessage: 'ROZIV LITE',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimGameConfig.subtitle',
    defaultMessage: 'Invite, complete missions, play and earn',
  },
  caption: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimGameConfig.caption',
    defaultMessage: '{steps} {value, number, ::.##}',
  },
};

export function useClaimGameConfig(): ClaimCardConfig {
  const { formatMessage } = useIntl();
  const { fetchTokenRewards } = useTokenRewards();
  const stepsPerRoziv = useStepsPerRoziv();
  // The game is played outside the wallet, which hears nothing of what it pays.
  useMount(() => void fetchTokenRewards());

  const config = useCardConfig(ClaimingType.TG_GAME, messages);
  if (config.state === ClaimingState.UNCLAIMABLE) return config;
  const value = stepsPerRoziv?.times(config.amount).integerValue().toNumber() ?? 0;
  return { ...config, caption: formatMessage(messages.caption, { value }) };
}
