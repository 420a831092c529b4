/*
 * Shows a single answer, taken from the store by the ids in the route, with buttons to like, copy
 * and share it. One scroll offset drives everything that moves: the shade at the top fades in,
 * while the lower shade and the buttons slide out. The layers lie over the scroll view in drawing
 * order, with the navigation bar last and so on top. Each button handler reports its event before
 * it does its work.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { clamp, useAnimatedRef, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { LinearGradient } from 'platform/gradient';
import { useScrollOffset } from 'platform/scrollOffset';
import { shareText } from 'platform/share';
import { triggerHaptic } from 'platform/haptics';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { useCopy } from 'src/shared/hooks/useCopy';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { isSameId } from 'src/utils/ids';
import { Actions } from '../components/Answer/Actions';
import { AnswerCard } from '../components/Answer/AnswerCard';
import { getEngineName } from '../engines';
import { RozivAiEvent } from '../events';
import { rozivAiApi } from '../store/rozivAiApi';
import { getQuestionById } from '../store/rozivAiSlice';

const messages = {
  copied: { id: 'RozivAi.screens.Answer.copied', defaultMessage: 'Copied to clipboard' },
  error: { id: 'RozivAi.screens.Answer.error', defaultMessage: 'Something went wrong' },
};

/** One answer in full. It is at hand without the network. */
export function Answer({ route }: ScreenProps<'Answer'>) {
  const { questionId, answerId } = route.params;
  const { formatMessage } = useIntl();
  const toast = useToast();
  const copy = useCopy(messages.copied);
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const topInset = useNavBarInset() + rem(20);
  // Nothing is fetched here. If the store lacks the question or the answer, this is undefined: the
  // card gets an empty text and the buttons are not drawn.
  const answer = useAppSelector((state) => getQuestionById(state, questionId))?.answers.find(({ id }) =>
    isSameId(id, answerId),
  );
  const engine = getEngineName(answer?.engine.name ?? '');

  const list = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(list);
  // With a `topInset` of 100, an offset of 25 gives an opacity of 0.25, and from 100 on the shade
  // is full. The clamp also keeps it at 0 when the list is pulled below its start.
  const appearing = useAnimatedStyle(() => ({ opacity: clamp(offset.get() / topInset, 0, 1) }));
  // The shift equals the distance scrolled, so the buttons move down as fast as the text moves up.
  // Scrolling back brings them in again, and a pull past the top, with its negative offset,
  // doesn't lift them.
  const leaving = useAnimatedStyle(() => ({ transform: [{ translateY: Math.max(0, offset.get()) }] }));

  // With `track: false` the mutation's state is not kept in the store, as nothing here reads it.
  // The promise of `initiate` resolves with an error instead of rejecting, so it can be left
  // unawaited.
  const like = (liked: boolean) => {
    analytics.trackEvent(RozivAiEvent.ANSWER_LIKE_CLICKED, { engine, like: liked });
    const change = { id: answerId, data: { like: liked } };
    void dispatch(rozivAiApi.endpoints.updateAnswer.initiate(change, { track: false }));
  };
  const copyAnswer = (text: string) => {
    analytics.trackEvent(RozivAiEvent.ANSWER_COPY_CLICKED, { engine });
    triggerHaptic('notificationSuccess');
    copy(text);
  };
  // A rejected share ends in an error toast, which also keeps the rejection from going unhandled.
  const share = (text: string) => {
    analytics.trackEvent(RozivAiEvent.ANSWER_SHARE_CLICKED, { engine });
    shareText(text).catch(() => toast.show(ToastFabric.error(formatMessage(messages.error))));
  };

  return (
    <View style={styles.screen}>
      <Animated.ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        style={styles.screen}
        contentContainerStyle={[
          styles.content,
          { paddingTop: topInset, paddingBottom: bottom + rem(24), paddingHorizontal: rem(12) },
        ]}
      >
        <AnswerCard answer={(answer?.response ?? '').trim()} />
      </Animated.ScrollView>
      <Animated.View style={[styles.top, appearing]}>
        <LinearGradient colors={[GROUND, CLEAR]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.bottom, leaving]}>
        <LinearGradient colors={[CLEAR, GROUND]} style={StyleSheet.absoluteFill} />
      </Animated.View>
      {answer && (
        <Animated.View style={[styles.actions, leaving]}>
          <Actions
            answer={answer}
            onLikePress={like}
            onCopyPress={() => copyAnswer(answer.response)}
            onSharePress={() => share(answer.response)}
          />
        </Animated.View>
      )}
      <View style={styles.bar}>
        <NavigationBar title={engine} rightButtonType={RightButtonType.CLOSE} onRightButtonPress={goBack} />
      </View>
    </View>
  );
}

const GROUND = '#140830';
/**
 * The same colour as GROUND, since 0x14, 0x08 and 0x30 are 20, 8 and 48, but with no opacity. The
 * gradients thus change only in opacity and not in hue, so the two must be altered together.
 */
const CLEAR = 'rgba(20, 8, 48, 0)';

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The last lines of an answer that just fits lie under the buttons, which only leave when it is scrolled.
  content: { minHeight: '120%' },
  top: { position: 'absolute', top: 0, start: 0, end: 0, height: '30%', pointerEvents: 'none' },
  bottom: { position: 'absolute', bottom: 0, start: 0, end: 0, height: '40%', pointerEvents: 'none' },
  actions: { position: 'absolute', bottom: rem(60), alignSelf: 'center' },
  bar: { position: 'absolute', top: 0, start: 0, end: 0 },
});
