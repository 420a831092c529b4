/*
 * Counts down to a moment and shows the rest as days, hours, minutes and seconds. OfferTimer only
 * puts a key on Countdown, which does the work: a new endsAt mounts a new countdown, even if the
 * remaining time equals the last one's.
 */
import { useEffect, useMemo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { buildSettings } from 'platform/buildSettings';
import { Colors, TextStyles } from 'src/shared/design';
import { useTimer } from 'src/shared/hooks/useTimer';
import { fillLeadingZeroes } from 'src/utils/amounts';
import { nowInSeconds } from 'src/utils/nowInSeconds';
import { splitDuration } from 'src/utils/splitDuration';

const messages = {
  daysTimeFormat: {
    id: 'Nft.components.OfferTimer.daysTimeFormat',
    defaultMessage: '{days}d{s}{hours}h{s}{minutes}m{s}{seconds}s',
  },
  hoursTimeFormat: {
    id: 'Nft.components.OfferTimer.hoursTimeFormat',
    defaultMessage: '{hours}h{s}{minutes}m{s}{seconds}s',
  },
};

/**
 * End-to-end builds get 0 for any moment.
 */
const getSecondsUntil = (time: number) => (buildSettings.isE2E ? 0 : time - nowInSeconds());

interface Props {
  /** In Unix seconds. */
  endsAt: number;
  /**
   * Countdown takes it as true when left out.
   */
  showDays?: boolean;
  /** Called at 0, and so is each new handler while the timer stands there. */
  onTimeUp?: () => void;
}

/** The time left until a moment. @shared */
export const OfferTimer = (props: Props) => <Countdown key={props.endsAt} {...props} />;

function Countdown({ endsAt, showDays = true, onTimeUp }: Props) {
  // The memo reads the clock once for an endsAt; otherwise each render would hand the timer
  // another start.
  const left = useTimer(useMemo(() => getSecondsUntil(endsAt), [endsAt]));
  const isUp = left === 0;
  // Depends on isUp and not on left, so ticks don't run it again.
  useEffect(() => {
    if (isUp) onTimeUp?.();
  }, [isUp, onTimeUp]);

  const { days, hours, allHours, minutes, seconds } = splitDuration(left);
  // Without days the hours are the total and unpadded: 26h rather than 1d and 02h.
  const hasDays = showDays && days > 0;
  return (
    <TextStyles.CalloutL role="timer" style={TextStyles.MonoBoldFont}>
      <FormattedMessage
        {...(hasDays ? messages.daysTimeFormat : messages.hoursTimeFormat)}
        values={{
          days: String(days),
          hours: hasDays ? fillLeadingZeroes(hours, 2) : String(allHours),
          minutes,
          seconds,
          s: <TextStyles.BodyM style={styles.separator}>{' : '}</TextStyles.BodyM>,
        }}
      />
    </TextStyles.CalloutL>
  );
}

const styles = StyleSheet.create({
  separator: { color: Colors.white30 },
});
