/*
 * Fills the screen while a question is being answered and reports once when its state becomes
 * `completed`. `useQuestion` supplies the state, and an effect turns the change into a single call
 * of `onCompleted`. The words lie over a tall animation and fade in late; their measured height in
 * turn sets how tall the animation must be.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import glow from 'assets/images/rozivAi/glow.webp';
import { imageFolders } from 'assets/lottie/imageFolders';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { useFrameSize } from 'platform/frame';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Id } from 'src/utils/ids';
import { useQuestion } from '../../hooks/useQuestion';
import { notices } from '../../notices';

const messages = {
  title: {
    id: 'RozivAi.components.QuestionSubmit.Loading.title',
    defaultMessage: 'Getting answers from leading AI providers',
  },
  body: {
    id: 'RozivAi.components.QuestionSubmit.Loading.body',
    defaultMessage: 'This might take a few seconds to complete',
  },
  kavriing: {
    id: 'RozivAi.components.QuestionSubmit.Loading.kavriing',
    defaultMessage: 'Loading for you...',
  },
};

/** What a user who may leave is told. */
export type WaitNotice = keyof typeof notices;

/** At this height the animation leaves room for the words above its coin. Low phones show a part of it. */
const LEAST_HEIGHT = rem(840);
/** The animation's height to the room above its coin, which large words need too. */
const HEIGHT_TO_HEAD = 3.2;

/**
 * `notice` replaces the body text below the title; without it the usual line about a few seconds
 * stands there.
 */
interface Props {
  questionId: Id;
  notice?: WaitNotice;
  onCompleted: (questionId: Id) => void;
}

/** Goes on asking for as long as it is in view. */
export function Loading({ questionId, notice, onCompleted }: Props) {
  const { top } = useSafeAreaInsets();
  const { height } = useFrameSize();
  // Height of the words with their top padding, plus a small gap; 0 until the first layout. The
  // tallest of three values wins: with a frame of 800, a least height of 840 and a head of 300,
  // the animation gets 300 * 3.2 = 960.
  const [head, setHead] = useState(0);
  const { data } = useQuestion(questionId);
  // Lasts as long as the component is mounted and isn't reset by a new `questionId`, so another
  // question needs a fresh mount, for instance through a `key`.
  const [isTold, setTold] = useState(false);
  // False as long as no data has come.
  const isCompleted = data?.question.state === 'completed';
  // An effect event sees the latest `onCompleted` and `questionId` without being a dependency, so
  // a parent that passes a new function at each render doesn't set the effect off again.
  const complete = useEffectEvent(() => {
    setTold(true);
    onCompleted(questionId);
  });
  // Also runs after the first render, so a question that is already completed in the cache is
  // reported at once.
  useEffect(() => {
    if (isCompleted && !isTold) complete();
  }, [isCompleted, isTold]);

  const shown = useSharedValue(0);
  // The words wait 1.5 seconds and then spring in. Until then they are transparent but laid out,
  // so `onLayout` can measure them before they are seen.
  useEffect(() => shown.set(withDelay(1500, withSpring(1))), [shown]);
  const appearing = useAnimatedStyle(() => ({ opacity: shown.get() }));

  return (
    <View style={styles.screen}>
      <Animation
        source={lazyAnimations.rozivSuccess}
        images={imageFolders.roziv}
        autoPlay
        fit="cover"
        style={[styles.animation, { height: Math.max(height, LEAST_HEIGHT, head * HEIGHT_TO_HEAD) }]}
      />
      <Animated.View
        role="status"
        onLayout={({ nativeEvent }) => setHead(nativeEvent.layout.height + rem(8))}
        style={[styles.words, { paddingTop: top + NAV_BAR_HEIGHT + rem(24) }, appearing]}
      >
        <TextStyles.TitleM style={styles.centred}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleM>
        <TextStyles.BodyM style={[styles.centred, styles.faint]}>
          <FormattedMessage {...(notice ? notices[notice] : messages.body)} />
        </TextStyles.BodyM>
        <View style={styles.chip}>
          <FastImage source={glow} aria-hidden style={styles.glow} />
          <TextStyles.CalloutM>
            <FormattedMessage {...messages.kavriing} />
          </TextStyles.CalloutM>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The animation is taken out of the flow, so the words start at the top of the screen and lie over
 * it. What reaches beyond the screen is cut off.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  animation: { position: 'absolute', top: 0, width: '100%' },
  words: { alignItems: 'center', gap: rem(12), paddingHorizontal: rem(32) },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white80 },
  chip: {
    marginTop: rem(4),
    paddingHorizontal: rem(16),
    paddingVertical: rem(10),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple30,
    overflow: 'hidden',
  },
  glow: { position: 'absolute', top: -rem(20), end: -rem(10), width: rem(62), height: rem(58) },
});
