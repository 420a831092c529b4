import { StyleSheet } from 'react-native';
import { Animation } from 'platform/animation';
import type { AnimationProps } from 'platform/animation/types';
import { AnimatedEmojiType } from './AnimatedEmojiType';

// Loaded at first use: no screen of the app's start shows one.
const sources: Record<AnimatedEmojiType, AnimationProps['source']> = {
  [AnimatedEmojiType.HEART_EYES]: () => import('assets/lottie/emojiHeartEyes').then((m) => m.emojiHeartEyes),
  [AnimatedEmojiType.MEH]: () => import('assets/lottie/emojiMeh').then((m) => m.emojiMeh),
  [AnimatedEmojiType.SAD]: () => import('assets/lottie/emojiSad').then((m) => m.emojiSad),
  [AnimatedEmojiType.COOL]: () => import('assets/lottie/emojiCool').then((m) => m.emojiCool),
};

interface AnimatedEmojiProps {
  emoji: AnimatedEmojiType;
  loop?: boolean;
  testID?: string;
}

/** A face that fills its box and moves at once. */
export function AnimatedEmoji({ emoji, loop = true, testID }: AnimatedEmojiProps) {
  const source = sources[emoji];
  return source && <Animation autoPlay loop={loop} source={source} style={styles.emoji} testID={testID} />;
}

const styles = StyleSheet.create({ emoji: { width: '100%', height: '100%' } });
