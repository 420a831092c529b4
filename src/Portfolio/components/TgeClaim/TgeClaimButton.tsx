/*
 * Shows a card with the amount that can be claimed and a small button beside it. The state comes
 * from one useTgeClaim call, which decides whether the card appears, whether the button is live
 * and which figures are shown. A press goes out as an analytics event and a store action; the
 * claim itself is not made here.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonSize, TextStyles } from 'src/shared/design';
import { useAppDispatch } from 'src/shared/store/hooks';
import { portfolioScreen } from 'src/shared/testIds';
import { withDecimalSign } from 'src/utils/getDecimalSign';
import { tgeClaimEvent } from '../../events';
import { useTgeClaim } from '../../hooks/TgeClaim/useTgeClaim';
import { tgeClaimActions } from '../../store/tgeClaimSlice';
import { SubCard, subCardLabel } from '../FT/SubCard';

/**
 * claimCta has no placeholder, while minToClaim formats its value as a number. The value in roziv
 * is printed as it is passed, because it has already been through withDecimalSign.
 */
const messages = {
  tgeTokens: {
    id: 'Portfolio.components.TgeClaim.TgeClaimButton.tgeTokens',
    defaultMessage: 'TGE Tokens to claim',
  },
  roziv: { id: 'Portfolio.components.TgeClaim.TgeClaimButton.roziv', defaultMessage: '{roziv}{value}' },
  claimCta: { id: 'Portfolio.components.TgeClaim.TgeClaimButton.claimCta', defaultMessage: 'Claim' },
  minToClaim: {
    id: 'Portfolio.components.TgeClaim.TgeClaimButton.minToClaim',
    defaultMessage: 'Min {roziv}{value, number}',
  },
};

/** What the lock-ups have released, and the way to claim it. */
export function TgeClaimButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { showTgeButton, canClaim, availableToClaim, minToClaim } = useTgeClaim();
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (!showTgeButton) return null;

  const claim = () => {
    analytics.trackEvent(tgeClaimEvent.BUTTON_CLICKED);
    dispatch(tgeClaimActions.showTgeClaim());
  };
  // One button serves both states. Below the minimum it is disabled, shows that minimum as its
  // text and has no test ID, so a test that finds the ID has found a button that can be pressed.
  const button = (
    <Button
      size={ButtonSize.SMALL}
      disabled={!canClaim}
      onPress={claim}
      testID={canClaim ? portfolioScreen.tgeClaimButton : undefined}
    >
      <FormattedMessage
        {...(canClaim ? messages.claimCta : messages.minToClaim)}
        values={{ value: minToClaim }}
      />
    </Button>
  );

  return (
    <SubCard accessory={button} style={style}>
      <TextStyles.Footnote style={subCardLabel} testID={portfolioScreen.tgeClaimLabel}>
        <FormattedMessage {...messages.tgeTokens} />
      </TextStyles.Footnote>
      <FittedLine as={TextStyles.CalloutL} testID={portfolioScreen.tgeClaimValue}>
        <FormattedMessage {...messages.roziv} values={{ value: withDecimalSign(intl, availableToClaim) }} />
      </FittedLine>
    </SubCard>
  );
}
