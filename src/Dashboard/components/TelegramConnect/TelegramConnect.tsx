/*
 * Draws the content of the Telegram sheet: a picture along the top edge, an illustration, the
 * question and one or two buttons. It holds no state. The linking runs in the parent, which
 * reports its progress through `isLoading` and hears of presses through the callbacks.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/telegram/background.webp';
import illustration from 'assets/images/telegram/roziv-telegram.webp';
import { Button, ButtonBorderRadius, ButtonColor, TextStyles, rem } from 'src/shared/design';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';

const messages = {
  title: {
    id: 'Dashboard.components.TelegramConnect.TelegramConnect.title',
    defaultMessage: 'Connect Telegram with\nRoziv Wallet?',
  },
  cancel: {
    id: 'Dashboard.components.TelegramConnect.TelegramConnect.cancel',
    defaultMessage: 'Not now',
  },
  action: {
    id: 'Dashboard.components.TelegramConnect.TelegramConnect.action',
    defaultMessage: 'Connect',
  },
};

interface Props {
  /**
   * True while the linking runs: the connect button shows that it is loading, and the cancel
   * button is disabled so that it cannot close the sheet halfway.
   */
  isLoading: boolean;
  onConnect: () => void;
  /** Without `onCancel` the user can only connect. */
  onCancel?: () => void;
}

/**
 * The background comes first so that it lies under the rest, since later siblings are drawn over
 * earlier ones. Both pictures are `aria-hidden`, which leaves the heading and the buttons to
 * screen readers.
 */
export const TelegramConnect = ({ isLoading, onConnect, onCancel }: Props) => (
  <View style={styles.content}>
    <FastImage source={background} resizeMode="cover" aria-hidden style={styles.background} />
    <BottomSheetHandle />
    <FastImage source={illustration} resizeMode="contain" aria-hidden style={styles.illustration} />
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FlowingMessage {...messages.title} />
    </TextStyles.TitleM>
    <View style={styles.actions}>
      {onCancel && (
        <Button
          color={ButtonColor.WHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          disabled={isLoading}
          onPress={onCancel}
          style={styles.action}
        >
          <FormattedMessage {...messages.cancel} />
        </Button>
      )}
      <Button
        borderRadius={ButtonBorderRadius.ROUNDED_16}
        loading={isLoading}
        onPress={onConnect}
        style={styles.action}
      >
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  </View>
);

/**
 * `background` is absolute and takes no room in the column: `start` and `end` set its width and
 * the ratio its height, 280 on a sheet 375 wide. `flex: 1` shares the row between the buttons, so
 * a lone connect button fills it.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rem(24), paddingBottom: rem(16), paddingHorizontal: rem(16) },
  background: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    aspectRatio: 375 / 280,
    // The sheet's own.
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
  },
  illustration: { width: rem(280), maxWidth: '100%', aspectRatio: 280 / 170 },
  title: { textAlign: 'center' },
  actions: { flexDirection: 'row', gap: rem(8), alignSelf: 'stretch' },
  action: { flex: 1, minWidth: '40%' },
});
