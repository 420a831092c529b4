/*
 * Lists what is sent, the fee and the total of a transfer, and opens an explanation of fees on
 * request. The three sums come ready in the amount, and nothing is added up here, so the total
 * shown is the one that the caller supplied. The figure helper draws each of them in the same way.
 * The info button reaches the popup through a ref.
 */
import { useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { sendSummary } from 'src/shared/testIds';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import type { TransferAmount } from 'src/utils/transferAmount';
import { FeeInfoPopup } from './FeeInfoPopup';
import { TokenAmount } from './TokenAmount';

/**
 * The whole table is handed to TokenAmount, which is how the rozivAmount and amount formats reach
 * it; the rows here use only the descriptions.
 */
const messages = {
  sendDescription: { id: 'Portfolio.components.FT.ReceiptRow.sendDescription', defaultMessage: 'Sending' },
  feeDescription: { id: 'Portfolio.components.FT.ReceiptRow.feeDescription', defaultMessage: 'Fee' },
  totalDescription: { id: 'Portfolio.components.FT.ReceiptRow.totalDescription', defaultMessage: 'Total' },
  aboutFees: { id: 'Portfolio.components.FT.ReceiptRow.aboutFees', defaultMessage: 'About fees' },
  rozivAmount: {
    id: 'Portfolio.components.FT.ReceiptRow.rozivAmount',
    defaultMessage: '{roziv}{amount, number, ::.##}',
  },
  amount: {
    id: 'Portfolio.components.FT.ReceiptRow.amount',
    defaultMessage: '{amount, number, ::.######} {token}',
  },
};

/** What a direct transfer costs. */
export function ReceiptRow({ amount, selectedToken }: { amount: TransferAmount; selectedToken: string }) {
  // Needed for the accessibility label, which takes a string and not an element.
  const { formatMessage } = useIntl();
  // Null until the presenter at the end of the receipt has mounted, hence the optional call.
  const feeInfo = useRef<PopupHandle>(null);

  // A plain function and not a component: a component type created on each render would make React
  // remount its content every time. The colour is a parameter because the total stands on white
  // and needs dark text, while the other two stand on a dim background.
  const figure = (value: string, color: string, testID: string) => (
    <View style={styles.figure}>
      <FittedLine as={TextStyles.TitleM} style={{ color }} testID={testID}>
        <TokenAmount amount={value} symbol={selectedToken} messages={messages} />
      </FittedLine>
    </View>
  );

  return (
    <View style={styles.receipt}>
      <View style={styles.details} testID={sendSummary.detailsContainer}>
        <View style={styles.row}>
          <TextStyles.CalloutL testID={sendSummary.sendingDescription}>
            <FormattedMessage {...messages.sendDescription} />
          </TextStyles.CalloutL>
          {figure(amount.clear, Colors.white, sendSummary.sendingAmount)}
        </View>
        <View style={styles.row}>
          <TextStyles.CalloutL testID={sendSummary.feeDescription}>
            <FormattedMessage {...messages.feeDescription} />
          </TextStyles.CalloutL>
          <Pressable
            role="button"
            aria-label={formatMessage(messages.aboutFees)}
            onPress={() => feeInfo.current?.present()}
            style={styles.info}
            testID={sendSummary.infoIcon}
          >
            <InformationIcon />
          </Pressable>
          {figure(amount.fee, Colors.white80, sendSummary.feeAmount)}
        </View>
      </View>
      <View style={[styles.row, styles.total]}>
        <TextStyles.TitleS style={styles.dark} testID={sendSummary.totalDescription}>
          <FormattedMessage {...messages.totalDescription} />
        </TextStyles.TitleS>
        {figure(amount.total, Colors.darkPurple, sendSummary.totalAmount)}
      </View>
      <PopupPresenter ref={feeInfo} component={FeeInfoPopup} swipeToClose />
    </View>
  );
}

/**
 * The hidden overflow cuts both sections to the receipt's rounded corners. The flex on the figure
 * gives it the rest of the row, so the sum is aligned to the end and FittedLine has a bounded
 * width to work in.
 */
const styles = StyleSheet.create({
  receipt: { borderRadius: rem(12), overflow: 'hidden' },
  details: {
    gap: rem(16),
    paddingHorizontal: rem(12),
    paddingVertical: rem(20),
    backgroundColor: Colors.white5,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16) },
  info: touchReach(rem(10)),
  figure: { flex: 1, alignItems: 'flex-end' },
  total: { paddingHorizontal: rem(12), paddingVertical: rem(20), backgroundColor: Colors.white },
  dark: { color: Colors.darkPurple },
});
