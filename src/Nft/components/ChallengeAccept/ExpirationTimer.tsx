import { useId } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { splitDuration } from 'src/utils/splitDuration';

const messages = {
  expires: { id: 'Nft.components.ChallengeAccept.ExpirationTimer.expires', defaultMessage: 'Expires in' },
  hoursTimeFormat: {
    id: 'Nft.components.ChallengeAccept.ExpirationTimer.hoursTimeFormat',
    defaultMessage: '{hours}h{s}{minutes}m',
  },
};

/** How long an invitation is open. */
export function ExpirationTimer({ endsAt }: { /** In Unix seconds. */ endsAt: number }) {
  const { allHours, minutes } = splitDuration(useSecondsUntil(endsAt));
  const s = <TextStyles.CalloutM style={styles.separator}>{' : '}</TextStyles.CalloutM>;
  return (
    <View style={styles.row}>
      <ExpirationTimerBackground />
      <Icon type={IconType.STOPWATCH} size={IconSize.SMALL} color={Colors.white60} />
      <TextStyles.Footnote style={styles.label}>
        <FormattedMessage {...messages.expires} />
      </TextStyles.Footnote>
      <TextStyles.CalloutM role="timer" style={TextStyles.MonoMediumFont}>
        <FormattedMessage {...messages.hoursTimeFormat} values={{ hours: String(allHours), minutes, s }} />
      </TextStyles.CalloutM>
    </View>
  );
}

/** A bar with a tab that hangs from its middle. */
function ExpirationTimerBackground() {
  const [fill, edge] = [useId(), useId()];
  const shine = (id: string, opacity: number) => (
    <LinearGradient id={id}>
      {[0, 0.5, 1].map((offset) => (
        <Stop
          key={offset}
          offset={offset}
          stopColor={Colors.white}
          stopOpacity={offset === 0.5 ? opacity : 0}
        />
      ))}
    </LinearGradient>
  );
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 344 36"
      preserveAspectRatio="none"
      style={StyleSheet.absoluteFill}
    >
      <Defs>
        {shine(fill, 0.1)}
        {shine(edge, 0.05)}
      </Defs>
      <Path
        d="M0 12C0 5 5 0 12 0H332C339 0 344 5 344 12V14H272L258 36H86L72 14H0Z"
        fill={`url(#${fill})`}
        stroke={`url(#${edge})`}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    height: rem(36),
  },
  label: { color: Colors.white60 },
  separator: { color: Colors.white30 },
});
