/*
 * Fills the screen with a request to update the app, and offers two ways on: start the update or
 * go back. Both presses are tracked before they act. The screen keeps no state of its own and
 * doesn't check whether an update exists; whoever shows it has decided that.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import asset from 'assets/images/trade/asset.webp';
import { useAppUpdate } from 'src/AppUpdate/hooks/useAppUpdate';
import { analytics } from 'src/shared/analytics/analytics';
import { tradeEvent } from 'src/shared/analytics/tradeEvents';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  title: {
    id: 'Portfolio.components.Trade.TradeUpdate.title',
    defaultMessage: 'Application update available',
  },
  subtitle: {
    id: 'Portfolio.components.Trade.TradeUpdate.subtitle',
    defaultMessage: 'Update your Roziv Wallet app now for the best Trade experience.',
  },
  update: { id: 'Portfolio.components.Trade.TradeUpdate.update', defaultMessage: 'Update' },
  close: { id: 'Portfolio.components.Trade.TradeUpdate.close', defaultMessage: 'Close' },
};

/** Trading needs a newer version of the app. */
export function TradeUpdate() {
  const { goBack } = useAppNavigation();
  // The insets are added to the screen's own spacing: where rem(24) gives 24 and the bottom inset
  // is 34, the last button ends 58 above the edge.
  const { top, bottom } = useSafeAreaInsets();
  const [startUpdate] = useAppUpdate();
  // The event records the press and not the outcome, in spite of the word in its name: it is sent
  // before the update starts, and nothing here waits for the result.
  const update = () => {
    analytics.trackEvent(tradeEvent.UPDATE_LAYOUT_SUCCEED_PRESSED);
    void startUpdate(false);
  };
  // Going back is all that closing does; the choice isn't stored, so the screen can come up again
  // on the next visit.
  const close = () => {
    analytics.trackEvent(tradeEvent.UPDATE_LAYOUT_CLOSE_PRESSED);
    goBack();
  };
  return (
    <View style={[styles.screen, { paddingTop: top + rem(40), paddingBottom: bottom + rem(24) }]}>
      <View style={styles.middle}>
        <FastImage source={asset} aria-hidden style={styles.asset} />
      </View>
      <ErrorIcon style={styles.icon} />
      <TextStyles.TitleM role="heading" style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <TextStyles.BodyS style={[styles.text, styles.faint]}>
        <FormattedMessage {...messages.subtitle} />
      </TextStyles.BodyS>
      <Button color={ButtonColor.COLOURED} onPress={update}>
        <FormattedMessage {...messages.update} />
      </Button>
      <Button type={ButtonType.TERTIARY} onPress={close}>
        <FormattedMessage {...messages.close} />
      </Button>
    </View>
  );
}

/**
 * The middle part takes all the spare height and centres the picture in it, which keeps the texts
 * and buttons at the bottom on tall and short screens alike.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, gap: rem(12), paddingHorizontal: rem(16) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  asset: { width: rem(300), height: rem(304) },
  icon: { alignSelf: 'center', width: rem(73), height: rem(72) },
  text: { textAlign: 'center' },
  faint: { color: Colors.white60 },
});
