import { useRef, type ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import network from 'assets/images/request/network.webp';
import { touchReach } from 'libs/design-kit/touchReach';
import { Colors, Icon, IconFilling, IconType, TextStyles, rem } from 'src/shared/design';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { general } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { TransactionsSection } from './components/TransactionsSection';
import type { DisplayRow } from './hooks/useTransactionRequestFormattedTransactions';

const messages = {
  title: {
    id: 'Dashboard.components.TransactionRequest.TransactionRequest.title',
    defaultMessage: 'Transaction request from',
  },
  verifiedDomain: {
    id: 'Dashboard.components.TransactionRequest.TransactionRequest.verifiedDomain',
    defaultMessage: 'Verified domain',
  },
  close: { id: 'Dashboard.components.TransactionRequest.TransactionRequest.close', defaultMessage: 'Close' },
};

interface Props {
  /** Who asks: a host's name, or what the requester calls itself. */
  appDomain: string;
  transactions: readonly DisplayRow[];
  isAppVerified?: boolean;
  /** Once something is being signed, the request can't be put away. */
  isRunning?: boolean;
  renderAction: () => ReactNode;
  onClose: () => void;
}

/** What a web app asks the user to approve. All that it says is what will be signed. */
export function TransactionRequest({
  appDomain,
  transactions,
  isAppVerified = false,
  isRunning = false,
  renderAction,
  onClose,
}: Props) {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const isRefused = useRef(false);
  /** Once: the sheet can be pressed again while it slides out. */
  const refuse = () => {
    if (!isRefused.current) onClose();
    isRefused.current = true;
  };
  useBackPress(!isRunning, refuse);
  // Whoever writes a request also writes the address that is verified: it must not make such a thing look safe.
  const isBadgeShown = isAppVerified && !transactions.some(({ isDangerous }) => isDangerous);

  return (
    <View style={[styles.content, { paddingBottom: bottom + rem(16) }]}>
      <View style={styles.header}>
        <TextStyles.CalloutL role="heading" style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        {appDomain !== '' && (
          <View style={styles.domain}>
            <FastImage source={network} aria-hidden style={styles.network} />
            <TextStyles.CalloutM style={styles.host} testID="requesterDomain">
              {appDomain}
            </TextStyles.CalloutM>
          </View>
        )}
        {isBadgeShown && (
          <View style={styles.badge}>
            <Icon type={IconType.TICK_BADGE} filling={IconFilling.FILLED} color={Colors.tealGreen} />
            <TextStyles.Footnote style={styles.verified}>
              <FormattedMessage {...messages.verifiedDomain} />
            </TextStyles.Footnote>
          </View>
        )}
      </View>
      <TransactionsSection items={transactions} />
      {renderAction()}
      {!isRunning && (
        <Pressable
          aria-label={formatMessage(messages.close)}
          role="button"
          onPress={refuse}
          style={[styles.close, touchReach(6)]}
          testID={general.requestCloseButton}
        >
          <View style={styles.plate}>
            <Icon type={IconType.CROSS} />
          </View>
        </Pressable>
      )}
    </View>
  );
}

const PLATE = 32;

const styles = StyleSheet.create({
  content: { gap: rem(20), paddingTop: rem(20), paddingHorizontal: rem(16) },
  // The cross stands at its side.
  header: { alignItems: 'center', gap: rem(10), paddingHorizontal: rem(36) },
  title: { textAlign: 'center' },
  domain: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    paddingHorizontal: rem(14),
    paddingVertical: rem(6),
    borderRadius: rem(18),
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.white30,
    backgroundColor: Colors.darkPurple60,
  },
  network: { width: rem(16), height: rem(16) },
  host: { flexShrink: 1 },
  badge: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  verified: { color: Colors.tealGreen },
  close: { position: 'absolute', top: rem(16), end: rem(16) },
  plate: {
    width: PLATE,
    height: PLATE,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white10,
  },
});
