/*
 * Counts down to a moment in hours and minutes and reports when it is reached. The seconds from
 * `useSecondsUntil` feed both the text and the effect that calls `onExpired`.
 */
import { useEffect, useEffectEvent } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { splitDuration } from 'src/utils/splitDuration';

/**
 * `{s}` takes no seconds but the dimmed colon built below, as in "5h : 30m".
 */
const messages = {
  hoursTimeFormat: {
    id: 'Nft.components.SendChallenge.ExpirationTimer.hoursTimeFormat',
    defaultMessage: '{hours}h{s}{minutes}m',
  },
};

interface Props {
  /** In Unix seconds. */
  endsAt: number;
  /** Called once, also for a battle that is opened after its end. */
  onExpired: () => void;
}

export function ExpirationTimer({ endsAt, onExpired }: Props) {
  const left = useSecondsUntil(endsAt);
  // Gives the effect the newest `onExpired` without making it a dependency, so a parent that
  // passes a new function at each render causes no further calls.
  const tell = useEffectEvent(onExpired);
  const isUp = left === 0;
  // Depends on the boolean, not on the seconds, and so doesn't run at each tick.
  useEffect(() => {
    if (isUp) tell();
  }, [isUp]);

  const { allHours, minutes } = splitDuration(left);
  const s = <TextStyles.TitleS style={styles.separator}>{' : '}</TextStyles.TitleS>;
  return (
    <View style={styles.row}>
      <Icon type={IconType.STOPWATCH} size={IconSize.SMALL} color={Colors.white} />
      <TextStyles.TitleS role="timer" style={TextStyles.MonoMediumFont}>
        <FormattedMessage {...messages.hoursTimeFormat} values={{ hours: String(allHours), minutes, s }} />
      </TextStyles.TitleS>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    padding: rem(12),
  },
  separator: { color: Colors.white30 },
});
