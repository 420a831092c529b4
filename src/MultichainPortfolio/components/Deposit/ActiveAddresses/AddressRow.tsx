/*
 * Shows a shortened address with two square buttons, one for its QR code and one for sharing it.
 * The row owns the sheet with the code and opens it through a ref, so no state changes here on a
 * press. The sheet and the share both get the whole address, never the shortened text.
 */
import { useRef, type ReactNode } from 'react';
import { useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { shareText } from 'platform/share';
import { ShareIcon } from 'src/Dashboard/components/Request/ShareIcon';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { depositEvent } from '../../../events';
import { QRCodeBottomSheet } from '../QRCodeBottomSheet';
import type { AddressProps } from './ActiveAddress';
import { QRCodeIcon } from './QRCodeIcon';

const messages = {
  code: {
    id: 'MultichainPortfolio.components.Deposit.ActiveAddresses.AddressRow.code',
    defaultMessage: 'QR code',
  },
  share: {
    id: 'MultichainPortfolio.components.Deposit.ActiveAddresses.AddressRow.share',
    defaultMessage: 'Share',
  },
};

export function AddressRow({ network, address }: AddressProps) {
  const sheet = useRef<SheetHandle>(null);
  // The event counts the press, not a finished share. A rejected share is dropped without a
  // message, as the user can just press again.
  const share = () => {
    analytics.trackEvent(depositEvent.ADDRESS_SHARE);
    shareText(address).catch(() => undefined);
  };
  // Of an address with 42 characters the first six and the last six stay: "0x12ab ... 34cdef".
  // `leftToRight` is there for right-to-left languages, in which the two ends could otherwise swap
  // places.
  return (
    <View style={styles.row}>
      <View style={[styles.address, leftToRight]}>
        <TextStyles.BodyM
          numberOfLines={1}
        >{`${address.slice(0, 6)} ... ${address.slice(-6)}`}</TextStyles.BodyM>
      </View>
      <SquareButton label={messages.code} onPress={() => sheet.current?.present()}>
        <QRCodeIcon />
      </SquareButton>
      <SquareButton label={messages.share} onPress={share}>
        <ShareIcon />
      </SquareButton>
      <QRCodeBottomSheet ref={sheet} network={network} address={address} />
    </View>
  );
}

interface ButtonProps {
  label: MessageDescriptor;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The button holds only an icon, so `label` is what a screen reader says.
 */
const SquareButton = ({ label, onPress, children }: ButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={useIntl().formatMessage(label)}
    activeOpacity={0.7}
    onPress={onPress}
    style={styles.button}
  >
    <View style={styles.reach} />
    {children}
  </TouchableOpacity>
);

/**
 * `start` and `end` come after the spread, so they win over the same keys in it. Each button
 * reaches 6 beyond its sides, and the gap of 12 just holds the reach of both neighbours without an
 * overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), minHeight: rem(56), padding: rem(10) },
  address: { flex: 1, minWidth: 0 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(32),
    height: rem(32),
    borderWidth: 1,
    borderRadius: rem(10),
    borderColor: Colors.white30,
  },
  reach: { ...innerTouchReach(rem(6)), start: rem(-6), end: rem(-6) },
});
