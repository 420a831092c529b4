import { useIntl } from 'react-intl';
import { useFixedClaimTotal } from '../../../hooks/useClaimAmounts';
import { ClaimingState, ClaimingType } from '../../../store/claimings';
import type { ClaimCardConfig } from './ClaimCardConfig';
import { useCardConfig } from './useCardConfig';

const messages = {
  title: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimJarsConfig.title',
    defaultMessage: 'VOVIVI ZEDE',
  },
  subtitle: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimJarsConfig.subtitle',
    defaultMessage: 'Create a jar to grow your $ROZIV',
  },
  caption: {
    id: 'ClaimAll.components.BottomSheet.ClaimCards.useClaimJarsConfig.caption',
    defaultMessage: '{value, number, ::.##} {value, plural, one {JAR} other {JARS}}',
  },
};

export function useClaimJarsConfig(): ClaimCardConfig {
  const { formatMessage } = useIntl();
  const { interestsAmount } = useFixedClaimTotal();
  const config = useCardConfig(ClaimingType.JARS, messages);
  if (config.state === ClaimingState.UNCLAIMABLE) return config;
  return { ...config, caption: formatMessage(messages.caption, { value: interestsAmount }) };
}
