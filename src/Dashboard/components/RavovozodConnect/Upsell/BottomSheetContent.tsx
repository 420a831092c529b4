/*
 * Fills the upsell sheet with a title, a carousel of features and a banner that starts the
 * connection. Whether the companion app is installed picks the title and is handed to the banner;
 * the press calls the same function in either case.
 */
import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Banner } from 'src/Authentication/components/RavovozodUpsell/Banner';
import { FeaturesCarousel } from 'src/Authentication/components/RavovozodUpsell/FeaturesCarousel';
import { useConnectRavovozod } from 'src/ClaimAll/hooks/useConnectRavovozod';
import { TextStyles, rem } from 'src/shared/design';
import { useIsRavovozodAppInstalled } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';

const messages = {
  openTitle: {
    id: 'Dashboard.components.RavovozodConnect.Upsell.BottomSheetContent.openTitle',
    defaultMessage: 'Connect Ravovozod',
  },
  downloadTitle: {
    id: 'Dashboard.components.RavovozodConnect.Upsell.BottomSheetContent.downloadTitle',
    defaultMessage: 'Download Ravovozod',
  },
};

export function BottomSheetContent() {
  const { bottom } = useSafeAreaInsets();
  // Without a name `dismiss` closes the modal presented last, so this content needs no handle to
  // the sheet around it.
  const { dismiss } = useBottomSheetModal();
  const isInstalled = useIsRavovozodAppInstalled();
  const { connectOrDownload } = useConnectRavovozod();

  // The connection is started but not awaited, so the sheet closes whatever comes of it. The
  // timeout without a delay puts the closing off until the synchronous part of that call has run.
  const proceed = () => {
    void connectOrDownload();
    setTimeout(() => dismiss());
  };

  return (
    <View style={[styles.sheet, { paddingBottom: bottom + rem(16) }]}>
      <TextStyles.CalloutL style={styles.title}>
        <FormattedMessage {...(isInstalled ? messages.openTitle : messages.downloadTitle)} />
      </TextStyles.CalloutL>
      <FeaturesCarousel />
      <Banner hasVazApp={isInstalled} onPress={proceed} style={styles.banner} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, gap: rem(40) },
  banner: { marginHorizontal: rem(16) },
  title: { textAlign: 'center' },
});
