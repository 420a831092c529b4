import { StyleSheet, View } from 'react-native';
import { oneClickConnectEvent } from 'src/Learn/events';
import { Colors, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { ProgressSwipeable } from '../ProgressSwipeable';
import type { RequestSheetControls } from '../RequestSheet';
import { TransactionRequest } from '../TransactionRequest';
import { useOneClickConnectTransactionRequest } from './hooks/useOneClickConnectTransactionRequest';

const messages = {
  action: {
    id: 'Dashboard.components.TransactionRequest.OneClickConnect.OneClickConnectTransactionRequest.action',
    defaultMessage: 'Swipe to approve',
  },
};

interface Props extends RequestSheetControls {
  encodedInstructions: string;
}

export function OneClickConnectTransactionRequest({ encodedInstructions, isRunning, begin, close }: Props) {
  const { appDomain, isAppInWhiteList, transactions, loading, track, onApprove, onClose } =
    useOneClickConnectTransactionRequest(encodedInstructions);
  useMount(() => track(oneClickConnectEvent.request_opened));

  const approve = () => {
    if (!begin()) return;
    track(oneClickConnectEvent.request_approved);
    onApprove(close);
  };
  const reject = () => {
    track(oneClickConnectEvent.request_closed);
    onClose();
    close();
  };

  return (
    <TransactionRequest
      appDomain={appDomain}
      transactions={transactions}
      isAppVerified={isAppInWhiteList}
      isRunning={isRunning}
      onClose={reject}
      renderAction={() => (
        <View style={styles.panel}>
          <ProgressSwipeable action={messages.action} loading={loading || isRunning} onSwipe={approve} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  panel: { padding: rem(4), borderRadius: rem(16), backgroundColor: Colors.white5 },
});
