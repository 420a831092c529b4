/*
 * Shows the address input and, above it, a row of hints that follows the state of the field. Text
 * arrives by typing, pasting or, on iOS, scanning, and each way ends in a method of the field
 * object from the parent, which also holds the search state and the network. The component itself
 * owns just the ref to the scanner sheet; the refs to the input and the hint row come from the
 * parent.
 */
import { useEffect, useRef, type RefObject } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { requestCamera } from 'platform/codeScanner';
import { LinearGradient } from 'platform/gradient';
import { focusInPlace, keepsFieldFocused } from 'platform/keyboard/fieldFocus';
import { OS } from 'platform/os';
import { Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { NotificationEventType, ToastFabric, useToast } from 'src/shared/toasts';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { phoneLikeField } from 'src/shared/ui/phoneLikeField';
import type { RecipientField } from '../../../../hooks/useRecipientField';
import { SelectedChain } from '../../SelectedChain';
import { ChainDetected } from './ChainDetected';
import { ChainSelect } from './ChainSelect';
import { Chip } from './Chip';
import { Failure } from './Failure';
import { MagicIcon, QRIcon } from './icons';
import { QRScannerBottomSheet } from './QRScannerBottomSheet';

const messages = {
  paste: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.index.paste',
    defaultMessage: 'Paste',
  },
  scan: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.index.scan',
    defaultMessage: 'Scan',
  },
  placeholder: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.index.placeholder',
    defaultMessage: 'Wallet name or address',
  },
  cameraPermissionTitle: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.index.cameraPermissionTitle',
    defaultMessage: 'Permission denied',
  },
  cameraPermissionMessage: {
    id: 'MultichainPortfolio.components.Send.InputAddress.WalletSearch.index.cameraPermissionMessage',
    defaultMessage: 'Please allow camera permission to scan QR code',
  },
};

const FOCUS_DELAY = 100;
/**
 * Caps what the input itself accepts. Text from the scanner goes to the field object directly, so
 * this limit doesn't cut it.
 */
const LONGEST_ADDRESS = 254;
const FRAME = ['rgb(23, 18, 38)', 'rgb(38, 28, 68)'] as const;

interface Props {
  field: RecipientField;
  /** Gets the row above the field, over which the networks open. */
  hints: RefObject<View | null>;
  textInput: RefObject<TextInput | null>;
  onOpenNetworks: () => void;
}

/** Takes the recipient's address, and says in the row above it what can be done with it. */
export function WalletSearch({ field, hints, textInput, onOpenNetworks }: Props) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const scanner = useRef<SheetHandle>(null);

  // The input is looked up when the timer fires, not when it is set. The cleanup cancels the
  // timer, so leaving within 100 ms moves no focus.
  useEffect(() => {
    const timer = setTimeout(() => focusInPlace(textInput.current), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [textInput]);

  const scan = async () => {
    // The keyboard goes first, so it isn't left open under the permission prompt or the sheet.
    Keyboard.dismiss();
    // The sheet opens only once the camera is granted; the return keeps the lines for a refusal
    // from running after it.
    if (await requestCamera()) return scanner.current?.present();
    // Earlier toasts are cleared, so repeated refusals don't pile up.
    toast.cleanAll();
    const words = [messages.cameraPermissionTitle, messages.cameraPermissionMessage] as const;
    const [title, text] = words.map((message) => formatMessage(message));
    toast.show(ToastFabric.notification(title, text, { eventType: NotificationEventType.FAILURE }));
  };

  // The hint row isn't collapsable, which keeps a native view behind its ref on Android. The
  // pressable around the input turns a tap on the frame's padding into focus, and is hidden from
  // accessibility so that screen readers reach the input itself. A multiline input would take the
  // return key as a line break; blurOnSubmit makes it submit and run the check instead.
  return (
    <Animated.View entering={FadeInDown.duration(300)} style={styles.block}>
      <View ref={hints} collapsable={false} style={styles.hints}>
        <Hint field={field} onOpenNetworks={onOpenNetworks} onScan={() => void scan()} />
      </View>
      <Pressable
        accessible={false}
        focusable={false}
        onPress={() => textInput.current?.focus()}
        {...keepsFieldFocused}
      >
        <LinearGradient
          colors={FRAME}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={[styles.frame, leftToRight]}
        >
          <TextInput
            ref={textInput}
            value={field.text}
            onChangeText={field.change}
            onSubmitEditing={() => void field.check()}
            editable={!field.isReadOnly}
            aria-label={formatMessage(messages.placeholder)}
            placeholder={formatMessage(messages.placeholder)}
            placeholderTextColor={Colors.white30}
            selectionColor="#b394df"
            multiline
            numberOfLines={2}
            blurOnSubmit
            maxLength={LONGEST_ADDRESS}
            keyboardType="ascii-capable"
            keyboardAppearance="dark"
            returnKeyType="done"
            enablesReturnKeyAutomatically
            autoCapitalize="none"
            autoComplete="off"
            autoCorrect={false}
            style={styles.field}
          />
        </LinearGradient>
      </Pressable>
      {OS === 'ios' && <QRScannerBottomSheet modalRef={scanner} onScan={field.enter} />}
    </Animated.View>
  );
}

interface HintProps extends Pick<Props, 'field' | 'onOpenNetworks'> {
  onScan: () => void;
}

function Hint({ field, onOpenNetworks, onScan }: HintProps) {
  // The order of the tests sets which hint wins. A chosen network comes before everything else.
  // Without one, state 'evm' with a ready list asks for a chain, while the same state without the
  // list only says that the chain was detected.
  const { state, network, isListReady } = field;
  if (network) return <SelectedChain network={network} onPress={onOpenNetworks} />;
  if (isListReady) return <ChainSelect onPress={onOpenNetworks} />;
  if (state === 'evm' || state === 'near') return <ChainDetected key={state} chain={state} />;
  // The state serves as the key, so going from 'unknown' to 'not_supported' mounts a new chip and
  // plays its animations instead of just swapping the text.
  if (state !== 'none') return <Failure key={state} type={state} />;
  // State 'none' is what remains, and it offers ways to fill the field. Scan is limited to iOS
  // like the scanner sheet above; elsewhere the ref would stay empty and the tap would open
  // nothing.
  return (
    <>
      <Chip icon={<MagicIcon />} onPress={field.paste}>
        <FormattedMessage {...messages.paste} />
      </Chip>
      {OS === 'ios' && (
        <Chip icon={<QRIcon />} onPress={onScan}>
          <FormattedMessage {...messages.scan} />
        </Chip>
      )}
    </>
  );
}

/**
 * The hint row is at least as high as a chip, rem(44), so the field doesn't jump when hints come
 * and go. In the field, the minimum height of 44 is two lines of 22, and the values after the two
 * spreads override theirs.
 */
const styles = StyleSheet.create({
  block: { gap: rem(10), paddingHorizontal: rem(16), paddingBottom: rem(12) },
  hints: { flexDirection: 'row', alignItems: 'flex-end', gap: rem(8), minHeight: rem(44) },
  frame: {
    padding: rem(14),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
  },
  field: {
    ...TextStyles.BoldFont,
    ...phoneLikeField,
    minHeight: cfs(44),
    padding: 0,
    color: Colors.white,
    fontSize: cfs(16),
    lineHeight: cfs(22),
    letterSpacing: cfs(-0.2),
    textAlign: 'left',
    textAlignVertical: 'top',
  },
});
