/*
 * Shows the minutes and seconds left until a lesson's quiz unlocks, and gives way to its children
 * when both have run out. The time is worked out from the lesson on mount and again each second,
 * and it is held in state so that each tick redraws the box.
 */
import { useCallback, useState, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useSetInterval } from 'src/shared/hooks/useSetInterval';
import { timeTillQuizUnlocking } from '../../store/quizCooldown';
import type { Lesson } from '../../store/records';

const messages = {
  time: { id: 'Learn.components.Quiz.Cooldown.time', defaultMessage: '{minutes}min : {seconds}sec' },
};

/**
 * The constant gives the values and the type of the same name gives their union, so callers import
 * one name for both.
 */
export const CooldownType = { SOLID: 'solid', GRADIENT: 'gradient' } as const;
export type CooldownType = (typeof CooldownType)[keyof typeof CooldownType];

interface Props {
  lesson: Lesson;
  title: ReactNode;
  type?: CooldownType;
  /** Stands here once the quiz is open again. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Counts down until the quiz can be taken again. */
export function Cooldown({ lesson, title, type = CooldownType.SOLID, children, style }: Props) {
  // The initializer is a function, so the first render already has a time to show and later
  // renders do not work it out again.
  const [{ minutes, seconds }, setTime] = useState(() => timeTillQuizUnlocking(lesson));
  // Each tick asks for the remaining time afresh instead of subtracting a second, so a late tick
  // adds no lasting error. The callback changes only with the lesson.
  useSetInterval(
    useCallback(() => setTime(timeTillQuizUnlocking(lesson)), [lesson]),
    1000,
  );
  // Both parts must run out: 1 minute and 0 seconds still counts down. The hooks stand above this
  // return because they must run on each render.
  if (minutes <= 0 && seconds <= 0) return children;

  const isSolid = type === CooldownType.SOLID;
  return (
    <View style={[styles.box, isSolid ? styles.solid : styles.bordered, style]}>
      {!isSolid && (
        <LinearGradient colors={[Colors.white5, Colors.white10]} style={StyleSheet.absoluteFill} />
      )}
      <TextStyles.Footnote style={styles.title}>{title}</TextStyles.Footnote>
      <TextStyles.TitleS style={TextStyles.MonoBoldFont}>
        <FormattedMessage
          {...messages.time}
          values={{ minutes: String(minutes), seconds: String(seconds) }}
        />
      </TextStyles.TitleS>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderRadius: rem(12),
    overflow: 'hidden',
  },
  solid: { backgroundColor: Colors.white5 },
  bordered: { borderWidth: 1, borderColor: Colors.white10 },
  title: { color: Colors.white80, textAlign: 'center' },
});
