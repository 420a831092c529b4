/*
 * Shows the time left for a quest as text inside a border that fills up, and calls onExpired when
 * the countdown ends. The seconds come from a hook and the limit from the quest rules. An effect
 * compares each render with the one before to catch the end, and it sits above the early return so
 * that it still runs when nothing is drawn.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconFilling, IconSize, IconType, TextStyles, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useAppSelector } from 'src/shared/store/hooks';
import { RectangleProgress } from 'src/shared/ui/RectangleProgress';
import { splitDuration } from 'src/utils/splitDuration';
import { useQuestSecondsLeft } from '../../hooks/useQuestSecondsLeft';
import { getSelectedQuestContainer } from '../../store/learnSelectors';
import { getQuestDuration, isQuestHasExpiration, isQuestInProgress } from '../../store/questRules';

const messages = {
  heading: {
    id: 'Learn.components.Quest.Timer.heading',
    defaultMessage: 'Complete before the timer runs out',
  },
  timer: { id: 'Learn.components.Quest.Timer.timer', defaultMessage: '{hours}h : {minutes}m : {seconds}s' },
};

/** Counts down a quest's time limit, and tells when it has run out, also while the app was in the background. */
export function Timer({ onExpired }: { onExpired: () => void }) {
  const container = useAppSelector(getSelectedQuestContainer);
  const [{ width }, onLayout] = useOnLayout();
  const left = useQuestSecondsLeft(container);
  const hasLimit = isQuestHasExpiration(container);

  // Remembers whether time was left before, so a quest that had already expired on mount doesn't
  // call onExpired.
  const wasRunning = useRef(false);
  // Calls the latest onExpired without making it a dependency, so a new function from the parent
  // doesn't run the effect again.
  const tellEnd = useEffectEvent(() => onExpired());
  const isRunning = hasLimit && left > 0;
  useEffect(() => {
    // All three are needed: a countdown that stops because the quest no longer has a limit isn't
    // an expiry.
    if (hasLimit && !isRunning && wasRunning.current) tellEnd();
    // Must come after the check, which needs the earlier value.
    wasRunning.current = isRunning;
  }, [hasLimit, isRunning]);

  if (!isRunning || !isQuestInProgress(container)) return null;
  // Without a known duration the time left stands in, which keeps the progress at 0 and avoids
  // dividing by zero. With 3600 seconds in all and 900 left, the progress is (1 - 0.25) * 100 =
  // 75.
  const duration = getQuestDuration(container) || left;
  const { allHours: hours, minutes, seconds } = splitDuration(left);
  return (
    <View onLayout={onLayout} style={styles.box}>
      {width > 0 && (
        <RectangleProgress
          width={width}
          height={rem(90)}
          borderRadius={rem(16)}
          strokeWidth={rem(5)}
          progress={(1 - left / duration) * 100}
          startColor="rgb(255, 41, 105)"
          endColor="rgb(184, 31, 255)"
          emptyColor={Colors.white10}
        >
          <TextStyles.Footnote>
            <FormattedMessage {...messages.heading} />
          </TextStyles.Footnote>
          <View style={styles.row}>
            <Icon type={IconType.STOPWATCH} size={IconSize.BIG} filling={IconFilling.FILLED} />
            <TextStyles.BodyM style={styles.time}>
              <FormattedMessage {...messages.timer} values={{ hours, minutes, seconds }} />
            </TextStyles.BodyM>
          </View>
        </RectangleProgress>
      )}
    </View>
  );
}

/**
 * The fixed height equals that of the progress border, so the page doesn't jump when the width is
 * known and the border mounts.
 */
const styles = StyleSheet.create({
  box: {
    height: rem(90),
    borderRadius: rem(16),
    marginBottom: rem(16),
    backgroundColor: Colors.darkPurple60,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(6), marginTop: rem(6) },
  time: { color: Colors.white80, ...TextStyles.MonoRegularFont },
});
