/*
 * Shows the introduction to swaps, with a way back and a start button. Starting changes the store
 * and calls no navigation itself.
 */
import { analytics } from 'src/shared/analytics/analytics';
import { refTradeEvent } from 'src/shared/analytics/refTradeEvents';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { IntroContent } from '../../components/RefFinance/IntroContent';
import { tradeActions } from '../../store/trade/tradeSlice';
import { UpturnedBackground } from './UpturnedBackground';

/** Introduces swaps, once. */
export function Intro() {
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();

  // The click is tracked before the dispatch that takes this screen away. Leaving by the back
  // button dispatches nothing, so the introduction isn't marked as shown then.
  const start = () => {
    analytics.trackEvent(refTradeEvent.START_TRADING_CLICKED);
    // This screen leaves its stack with that, and the swap takes its place.
    dispatch(tradeActions.setRefFinanceIntroShown());
  };

  return (
    <>
      <UpturnedBackground />
      <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={goBack} />
      <IntroContent onStart={start} />
    </>
  );
}
