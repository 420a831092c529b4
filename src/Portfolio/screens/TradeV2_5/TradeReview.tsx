/*
 * Reviews the amounts chosen before, together with a rate and a gas estimate obtained here. A
 * swipe sets `loading`, which starts a timer, and when that runs out `finish` opens the details
 * with the same params plus the rate. The buy and pay amounts stay as they came in; only the rate
 * can change while the screen is open.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { buildSettings } from 'platform/buildSettings';
import { rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PoweredByOrderly } from '../../components/Trade/PoweredByOrderly';
import { QuoteUpdates } from '../../components/Trade/QuoteUpdates';
import { Details } from '../../components/TradeV2_5/Details';
import { ExchangeInfo } from '../../components/TradeV2_5/ExchangeInfo';
import { TradeReviewAction } from '../../components/TradeV2_5/TradeReviewAction';
import { useExchangeData } from '../../hooks/Trade/useExchangeData';
import { useGasAmount } from '../../hooks/Trade/useGasAmount';

const messages = {
  title: { id: 'Portfolio.screens.TradeV2_5.TradeReview.title', defaultMessage: 'Review order' },
};

/**
 * Nothing is awaited in this time: the loader lasts this long whatever else happens.
 */
const LOADER_MS = 1000;

/** Shows what a trade would be. Its swipe places no order. */
export function TradeReview({ route: { params } }: ScreenProps<'TradeReview'>) {
  const { goBack, navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // Goes from false to true once and is not set back.
  const [loading, setLoading] = useState(false);
  const { buyAmount, buyOption, payOption } = params;
  // `TradeAmountSelection` passes no rate along, so it is looked up again for the same amount and
  // options.
  const { exchangeRate } = useExchangeData(buyAmount, buyOption.data, payOption);
  const gas = useGasAmount(buyOption.data.symbol, payOption.data.symbol, []);
  // Going back stays possible until the swipe.
  useDisableBackNavigation(loading);

  // Nobody comes back to this screen: its loader stays while it slides away.
  const finish = useEffectEvent(() => navigate('TradeDetails', { ...params, exchangeRate }));
  // `loading` is the only dependency, as `finish` is an effect event and reads the latest params
  // and rate when it is called. If a new rate comes 600 ms after the swipe, the timer still ends
  // at 1000 ms and the new rate goes along. As a dependency, the rate would start the wait over.
  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(() => finish(), LOADER_MS);
    // Should the screen unmount first, the navigation is called off.
    return () => clearTimeout(timer);
  }, [loading]);

  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ExchangeInfo {...params} />
        <Details {...params} exchangeRate={exchangeRate} />
        {!buildSettings.isE2E && <QuoteUpdates interval={10} onUpdate={() => undefined} />}
      </ScrollView>
      <View style={[styles.action, { paddingBottom: bottom + rem(16) }]}>
        <TradeReviewAction
          gasToken={gas.symbol}
          gasAmount={gas.amount}
          gasPrice={gas.price}
          loading={loading}
          onSwipe={() => setLoading(true)}
        />
        <PoweredByOrderly />
      </View>
    </>
  );
}

/**
 * `action` belongs to a view below the scroll view, so the swipe stays in place while the content
 * scrolls. That is why the bottom inset is added there.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(20), paddingHorizontal: rem(16), paddingBottom: rem(16) },
  action: { gap: rem(4), paddingHorizontal: rem(16) },
});
