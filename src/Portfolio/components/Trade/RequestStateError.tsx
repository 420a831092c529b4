import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { messages as noticeMessages } from '../../hooks/Trade/useTradeNotice';

const messages = {
  heading: { id: 'Portfolio.components.Trade.RequestStateError.heading', defaultMessage: 'Trade failed' },
  description: {
    id: 'Portfolio.components.Trade.RequestStateError.description',
    defaultMessage: 'Something happened{br}while submitting your trade',
  },
  action: {
    id: 'Portfolio.components.Trade.RequestStateError.action',
    defaultMessage: 'Go back and try again',
  },
  refund: {
    id: 'Portfolio.components.Trade.RequestStateError.refund',
    defaultMessage: 'Refund pending',
  },
  close: { id: 'Portfolio.components.Trade.RequestStateError.close', defaultMessage: 'Close' },
};

interface Props {
  payment: string;
  /** Of the payment, where it was moved for nothing. */
  leftOnExchange?: string;
  /** The payment comes back, so there is nothing to try again. */
  isRefunded: boolean;
  onRetry: () => void;
  onClose: () => void;
}

/** A trade that did not come about, and where its money is. */
export const RequestStateError = ({ payment, leftOnExchange, isRefunded, onRetry, onClose }: Props) => (
  <View style={styles.column}>
    <View style={styles.middle}>
      <ErrorIcon />
    </View>
    <TextStyles.TitleM role="heading" style={styles.text}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.TitleM>
    <View style={styles.panel}>
      <TextStyles.BodyS style={styles.text}>
        <FormattedMessage {...(isRefunded ? messages.refund : messages.description)} />
      </TextStyles.BodyS>
      {!isRefunded && leftOnExchange && (
        <TextStyles.BodyS style={styles.text}>
          <FormattedMessage
            {...noticeMessages.left}
            values={{ amount: Number(leftOnExchange), symbol: payment }}
          />
        </TextStyles.BodyS>
      )}
      <Button color={ButtonColor.SEMIWHITE} onPress={isRefunded ? onClose : onRetry}>
        <FormattedMessage {...(isRefunded ? messages.close : messages.action)} />
      </Button>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, gap: rem(16) },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
  panel: {
    gap: rem(16),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.red80,
    backgroundColor: 'rgba(120, 10, 30, 0.35)',
  },
});
