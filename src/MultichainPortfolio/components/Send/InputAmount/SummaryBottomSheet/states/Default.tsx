/*
 * Lays out the last look at a transfer: a bar with a close button, a scrolling column with the
 * warning and the details, and the control that sends. The transfer's fields are spread over the
 * parts as props. The outcome does not come back here: the callbacks pass straight through to
 * MetaTransaction, and whoever renders this decides what to show next.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { MetaTransaction } from '../components/MetaTransaction';
import type { TransferEvents } from '../components/MetaTransaction/useTransferCallbacks';
import { Transaction, type Transfer } from '../components/Transaction';
import { TransactionDetails } from '../components/TransactionDetails';
import { Warning } from '../components/Warning';

const messages = {
  title: {
    id: 'MultichainPortfolio.components.Send.InputAmount.SummaryBottomSheet.states.Default.title',
    defaultMessage: 'Sending summary',
  },
};

/**
 * Everything but transfer and onClose is handed on to MetaTransaction, so a callback added to
 * TransferEvents gets there without a change here.
 */
interface Props extends TransferEvents {
  transfer: Transfer;
  onClose: () => void;
}

/** What is about to be sent, and the swipe that sends it. */
export function DefaultState({ transfer, onClose, ...events }: Props) {
  // The bar and the action stand outside the scroll view, so a long summary scrolls between them
  // and the swipe stays in sight. The bar ignores the safe area because the sheet already starts
  // below the top inset.
  return (
    <>
      <NavigationBar
        ignoreSafeArea
        title={<FormattedMessage {...messages.title} />}
        rightButtonType={RightButtonType.CLOSE}
        onRightButtonPress={onClose}
      />
      <BottomSheetScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.column}
      >
        <Warning symbol={transfer.symbol} network={transfer.network.name} />
        <Transaction {...transfer} />
        <View style={styles.divider} />
        <TransactionDetails {...transfer} />
      </BottomSheetScrollView>
      <View style={styles.action}>
        <MetaTransaction {...transfer} {...events} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(20), padding: rem(16) },
  divider: { height: 1, backgroundColor: Colors.white10 },
  action: { paddingHorizontal: rem(16), paddingTop: rem(8) },
});
