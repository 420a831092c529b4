/*
 * Lays out the portfolio's three actions: transfer, top up and swap. Feature flags disable the
 * last two but leave them in the row. Each button gets the same `track` callback for analytics and
 * its own route to open.
 */
import { useTradeFeature } from 'src/Dashboard/hooks/useTradeFeature';
import { analytics } from 'src/shared/analytics/analytics';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { topUpEnabled } from 'src/shared/store/config/sharedFlags';
import { portfolioEvent } from '../../events';
import { TokenAction } from '../../hooks/useTokensActions';
import { ActionsRow, TokenActionButton } from './TokenActionButton';

/**
 * Sends `disabled` along with the action, so that the event tells the two kinds of press apart. It
 * needs nothing from the component and stays the same function across renders.
 */
const track = (press: { action: TokenAction; disabled: boolean }) =>
  analytics.trackEvent(portfolioEvent.L1_ACTION_PRESSED, press);

export function ActionsBar() {
  const { navigate } = useAppNavigation();
  const isTopUpEnabled = useFeatureFlag(topUpEnabled);
  const { isTradeEnabled } = useTradeFeature();
  return (
    <ActionsRow>
      <TokenActionButton action={TokenAction.TRANSFER} onTrack={track} onPress={() => navigate('Transfer')} />
      <TokenActionButton
        action={TokenAction.TOP_UP}
        disabled={!isTopUpEnabled}
        onTrack={track}
        onPress={() => navigate('TopUp', { source: 'Portfolio' })}
      />
      <TokenActionButton
        action={TokenAction.SWAP}
        disabled={!isTradeEnabled}
        onTrack={track}
        onPress={() => navigate('TradeNavigator')}
      />
    </ActionsRow>
  );
}
