/*
 * Shows the last step of the trade flow from the route params alone: this screen asks for no quote
 * and keeps no state. The back button of the bar and the button at the bottom share one handler,
 * so both ways out end at Home and not at the review.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { Details } from '../../components/TradeV2_5/Details';
import { ExchangeInfo } from '../../components/TradeV2_5/ExchangeInfo';
import { TradeStatus } from '../../components/TradeV2_5/TradeStatus';

const messages = {
  title: { id: 'Portfolio.screens.TradeV2_5.TradeDetails.title', defaultMessage: 'Trade details' },
  action: {
    id: 'Portfolio.screens.TradeV2_5.TradeDetails.action',
    defaultMessage: 'Continue to homescreen',
  },
};

/** Ends the preview of a trade. From here the way leads home. */
export function TradeDetails({ route: { params } }: ScreenProps<'TradeDetails'>) {
  const { navigate, closeFlow } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // Called without a condition, while `TradeReview` passes its loading flag: here the block is not
  // tied to any state of the screen.
  useDisableBackNavigation();
  // The flow is closed before Home is opened. With `goBack` in its place, the user would return to
  // a review whose loader is still set.
  const leave = () => {
    closeFlow();
    navigate('Home', {});
  };

  return (
    <>
      <SuccessBackgroundImage />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={leave}
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
      >
        <ExchangeInfo {...params} />
        <Details {...params} />
        <TradeStatus status="pending" purchaseCurrency={params.buyOption.data.symbol} />
        <Button color={ButtonColor.WHITE} onPress={leave}>
          <FormattedMessage {...messages.action} />
        </Button>
      </ScrollView>
    </>
  );
}

/**
 * `flexGrow` lets short content fill the height of the scroll view, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(20), paddingHorizontal: rem(16) },
});
