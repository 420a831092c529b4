/*
 * Fills the sheet that shows one address as a QR code, between a bar with the network's name and a
 * warning about choosing the right network. Network and address come in as props, while the
 * measures follow the frame and the safe area. It has to be rendered under the provider of the
 * bottom sheet's modals, or the hook for closing throws.
 */
import { BottomSheetScrollView, useBottomSheetModal } from '@gorhom/bottom-sheet';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { NavigationBarSize, RightButtonType } from 'src/shared/ui/NavigationBar/types';
import type { AddressProps } from '../ActiveAddresses/ActiveAddress';
import { QRCode } from './QRCode';

const messages = {
  body: {
    id: 'MultichainPortfolio.components.Deposit.QRCodeBottomSheet.BottomSheetContent.body',
    defaultMessage:
      'You must select the same network you will be using to deposit your assets. Using the wrong network will result in a loss of funds.',
  },
};

export function BottomSheetContent({ network, address }: AddressProps) {
  // Added to the padding inside the scroll view, so that the warning can be scrolled clear of the
  // system's bar at the bottom.
  const { bottom } = useSafeAreaInsets();
  // The code takes 0.6 of this width: 240 points in a frame of 400. The area kept free of dots is
  // wider than the logo, rem(70) against rem(50), which leaves a margin around the icon.
  const { width } = useFrameSize();
  // dismiss accepts the key of a modal. The arrow function around it in the bar keeps the
  // arguments of the press from being taken for one.
  const { dismiss } = useBottomSheetModal();
  return (
    <BottomSheetScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(24) }]}
    >
      <NavigationBar
        ignoreSafeArea
        size={NavigationBarSize.SMALL}
        title={network.name}
        rightButtonType={RightButtonType.CLOSE}
        onRightButtonPress={() => dismiss()}
        style={styles.bar}
      />
      <QRCode
        value={address}
        size={0.6 * width}
        logoAreaSize={rem(70)}
        logo={<FastImage source={{ uri: network.icon_thumb_url }} resizeMode="contain" style={styles.logo} />}
      />
      <TextStyles.Footnote style={styles.warning}>
        <FormattedMessage {...messages.body} />
      </TextStyles.Footnote>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rem(20), paddingTop: rem(16) },
  bar: { alignSelf: 'stretch' },
  logo: { width: rem(50), height: rem(50), borderRadius: rem(25) },
  warning: { marginHorizontal: rem(36), textAlign: 'center', color: Colors.white60 },
});
