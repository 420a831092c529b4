/*
 * Tells the user how much NEAR is needed before trading can be enabled and offers to buy it. The
 * amount comes from the balance hook and goes into the text; the top-up hook supplies both the
 * loading flag and the action of the button. Cancelling is left to the parent through its
 * callback.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/trade/low_near_balance.webp';
import { Button, ButtonType, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { useInsufficientNearBalance } from '../../../hooks/Trade/useGasAmount';
import { usePopulateMoonpayWithMinimum } from '../../../hooks/Trade/useTradeTopUp';
import { TopUpButton } from '../TopUpButton';
import { TradeLessonPromotionCard } from '../TradeLessonPromotionCard';

const messages = {
  title: {
    id: 'Portfolio.components.Trade.Registration.LowNearContent.title',
    defaultMessage: 'Near balance low',
  },
  description: {
    id: 'Portfolio.components.Trade.Registration.LowNearContent.description',
    defaultMessage: 'To start using <Bold>Trade</Bold> you need at least <Bold>{value} NEAR</Bold>',
  },
  cancelAction: {
    id: 'Portfolio.components.Trade.Registration.LowNearContent.cancelAction',
    defaultMessage: 'Cancel',
  },
};

/** Offers the NEAR that a registration needs. */
export function LowNearContent({ onCancel }: { onCancel: () => void }) {
  // Just the threshold is read here. Whether the balance is really too low has to be decided by
  // whoever renders this component.
  const { minThreshold } = useInsufficientNearBalance();
  // The open function can be absent, hence the optional call further down: a press then does
  // nothing.
  const topUp = usePopulateMoonpayWithMinimum();
  return (
    <View style={styles.content}>
      <FastImage source={picture} aria-hidden style={styles.picture} />
      <TextStyles.TitleM role="heading" style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <TextStyles.BodyS style={[styles.text, styles.description]}>
        <FormattedMessage
          {...messages.description}
          values={{
            value: minThreshold,
            // Called once for each Bold tag in the message. The pieces end up as siblings in one
            // list, so React needs a key for each, and the text serves because the two differ:
            // "Trade" and the amount with its unit.
            Bold: (text) => <TextStyles.CalloutM key={String(text)}>{text}</TextStyles.CalloutM>,
          }}
        />
      </TextStyles.BodyS>
      <View style={styles.buttons}>
        <TradeLessonPromotionCard isNearLow />
        <TopUpButton
          loading={topUp.loading}
          onPress={() => topUp.open?.({ symbol: 'NEAR', source: 'TradeLowNear' })}
        />
        <Button type={ButtonType.TERTIARY} onPress={onCancel}>
          <FormattedMessage {...messages.cancelAction} />
        </Button>
      </View>
    </View>
  );
}

/**
 * The column centres its children, so the buttons' group stretches itself to full width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rem(10) },
  picture: { width: rem(100), height: rem(100) },
  text: { textAlign: 'center' },
  description: { marginBottom: rem(16) },
  buttons: { alignSelf: 'stretch', gap: rem(10) },
});
