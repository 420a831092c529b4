/*
 * Fills the sheet that confirms a successful connection with a picture, a heading, a text and one
 * button. It holds no state and closes nothing by itself: the button calls the `onClose` it was
 * given.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import logo from 'assets/images/home/ravovozod_connected.webp';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  title: {
    id: 'Dashboard.components.RavovozodConnect.Content.title',
    defaultMessage: 'Ravovozod Connected!',
  },
  description: {
    id: 'Dashboard.components.RavovozodConnect.Content.description',
    defaultMessage: 'Ravovozod has been successfully connected.{br}Enjoy earning crypto for your steps!',
  },
  action: { id: 'Dashboard.components.RavovozodConnect.Content.action', defaultMessage: 'Continue' },
};

export function Content({ onClose }: { onClose: () => void }) {
  // The bottom inset is added to the fixed padding, which keeps the button clear of the system's
  // home indicator. With an inset of 34, and rem(16) being 16, the padding is 50.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.column, { paddingBottom: bottom + rem(16) }]}>
      <FastImage source={logo} resizeMode="contain" aria-hidden style={styles.logo} />
      <TextStyles.TitleM role="heading" style={styles.centred}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <TextStyles.BodyM style={[styles.centred, styles.faint]}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyM>
      <Button color={ButtonColor.WHITE} borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={onClose}>
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  );
}

/**
 * On a screen too narrow for the logo `maxWidth` reduces its width while the height stays;
 * "contain" then keeps the picture's proportions instead of cutting it.
 */
const styles = StyleSheet.create({
  column: { gap: rem(32), paddingHorizontal: rem(16), paddingTop: rem(16) },
  logo: { alignSelf: 'center', width: rem(307), maxWidth: '100%', height: rem(164) },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white80 },
});
