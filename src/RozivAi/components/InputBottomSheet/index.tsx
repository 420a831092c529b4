import { useEffect, useMemo, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFrameSize } from 'platform/frame';
import { useKeyboardHeight } from 'platform/keyboard';
import { focusInPlace } from 'platform/keyboard/fieldFocus';
import { locales } from 'platform/locales';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, rem } from 'src/shared/design';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { BottomSheetHandle } from 'src/shared/ui/BottomSheet/BottomSheetHandle';
import { RestingSheet, type RestingSheetHandle } from 'src/shared/ui/BottomSheet/RestingSheet';
import { RozivAiEvent, asParameter } from '../../events';
import { fieldText } from '../fieldText';
import { BottomSheetBackground, SHEET_COLORS } from './BottomSheetBackground';
import { NextButton } from './NextButton';
import { TypingIndicator } from './TypingIndicator';
import { useSheetRequest } from './useSheetRequest';

const messages = {
  notEnoughCharacters: {
    id: 'RozivAi.components.InputBottomSheet.index.notEnoughCharacters',
    defaultMessage: 'Please type at least 5 characters',
  },
  tooManyCharacters: {
    id: 'RozivAi.components.InputBottomSheet.index.tooManyCharacters',
    defaultMessage: 'Please type less than 1000 characters',
  },
};

const SHORTEST = 5;
const LONGEST = 1000;
/** The room that the text leaves to the button below it. */
const BUTTON_ROOM = rem(80);
/** Leaves room for the caret that is drawn before the placeholder. An empty field runs from the left unless told so. */
const INDENT = locales.isRTL() ? '\u200f  ' : '  ';

interface Props {
  /** The height at rest. */
  snapPoint: number;
  placeholder: string;
  onSubmitQuestion: (text: string) => void;
}

/** Rests at the foot of its screen, and fills it while a question is typed. */
export function InputBottomSheet({ snapPoint, placeholder, onSubmitQuestion }: Props) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const { top, bottom } = useSafeAreaInsets();
  const covered = Math.max(useKeyboardHeight(), bottom);
  const { height } = useFrameSize();
  const sheet = useRef<RestingSheetHandle>(null);
  const input = useRef<TextInput>(null);
  const text = useRef('');
  const [isEmpty, setEmpty] = useState(true);
  const [isUp, setUp] = useState(false);
  /** The field is drawn anew with each text that is put into it, and keeps its own from then on. */
  const [given, setGiven] = useState({ text: '', count: 0 });
  const [requests, setRequests] = useState(0);
  const snapPoints = useMemo(() => [snapPoint, '100%'], [snapPoint]);
  const index = useSharedValue(0);
  const folded = useAnimatedStyle(() => ({ opacity: 1 - index.get() }));
  // Down to the foot of the screen, however far the sheet has risen.
  const growth = (height - top) / snapPoint - 1;
  const covering = useAnimatedStyle(() => ({
    opacity: 1 - index.get(),
    transform: [{ scaleY: 1 + growth * index.get() }],
  }));

  const change = (next: string) => {
    text.current = next;
    setEmpty(next.trim() === '');
  };

  useSheetRequest((request) => {
    setRequests((count) => count + 1);
    if (request.text) {
      change(request.text);
      setGiven(({ count }) => ({ text: request.text, count: count + 1 }));
    }
    if (request.isOpened) sheet.current?.expand();
  });

  // A sheet that is asked to open may not have come down yet, and then reports no change.
  useEffect(() => {
    if (isUp) focusInPlace(input.current);
    else input.current?.blur();
  }, [isUp, requests]);

  const submit = () => {
    const question = text.current.trim();
    analytics.trackEvent(RozivAiEvent.DRAWER_CTA_CLICKED, asParameter(question));
    const refusal =
      question.length < SHORTEST
        ? messages.notEnoughCharacters
        : question.length > LONGEST
          ? messages.tooManyCharacters
          : undefined;
    if (refusal) {
      if (!toast.isActive) toast.show(ToastFabric.error(formatMessage(refusal)));
      return;
    }
    Keyboard.dismiss();
    sheet.current?.collapse();
    onSubmitQuestion(question);
  };

  return (
    <RestingSheet
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      animatedIndex={index}
      handleComponent={BottomSheetHandle}
      backgroundComponent={BottomSheetBackground}
      onChange={setUp}
    >
      <View style={[styles.content, { height: height - top - rem(24) }]}>
        <TextInput
          key={given.count}
          ref={input}
          multiline
          defaultValue={given.text}
          placeholder={INDENT + placeholder}
          placeholderTextColor={Colors.white}
          selectionColor={Colors.pink}
          keyboardAppearance="dark"
          aria-hidden={!isUp}
          aria-label={placeholder}
          onChangeText={change}
          style={[styles.input, { marginBottom: covered + BUTTON_ROOM }]}
        />
        {isEmpty ? (
          <Animated.View style={[styles.caret, folded]}>
            <TypingIndicator />
          </Animated.View>
        ) : (
          <Animated.View style={[styles.fade, { height: snapPoint }, covering]}>
            <LinearGradient
              colors={['rgba(14, 10, 28, 0)', SHEET_COLORS[1]]}
              style={StyleSheet.absoluteFill}
            />
          </Animated.View>
        )}
        {!isUp && (
          // The field itself gets the focus, and the keyboard, only once the sheet is up.
          <Pressable
            role="button"
            aria-label={placeholder}
            onPress={() => sheet.current?.expand()}
            style={[styles.lid, { height: snapPoint - rem(24) }]}
          />
        )}
        <NextButton onPress={submit} />
      </View>
    </RestingSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: rem(16) },
  input: { ...fieldText, flex: 1, paddingTop: rem(8), textAlignVertical: 'top' },
  caret: { position: 'absolute', top: rem(10), start: rem(16), pointerEvents: 'none' },
  lid: { position: 'absolute', top: 0, start: 0, end: 0 },
  fade: { position: 'absolute', top: 0, start: 0, end: 0, transformOrigin: 'top', pointerEvents: 'none' },
});
