/*
 * Shows the hours and minutes left until an invitation ends, on a plate that fades out at its
 * sides. The remaining seconds come from a hook, are split into units and then fill a translated
 * format. The plate is the first child and fills the row, so the icon and the texts lie over it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useSecondsUntil } from 'src/shared/hooks/useSecondsUntil';
import { splitDuration } from 'src/utils/splitDuration';
import { FadingPlate } from '../FadingPlate';

const messages = {
  expires: { id: 'Nft.components.ChallengeAccept.ExpirationTimer.expires', defaultMessage: 'Expires in' },
  hoursTimeFormat: {
    id: 'Nft.components.ChallengeAccept.ExpirationTimer.hoursTimeFormat',
    defaultMessage: '{hours}h{s}{minutes}m',
  },
};

/** A bar with a tab that hangs from its middle. */
const OUTLINE = 'M0 12C0 5 5 0 12 0H332C339 0 344 5 344 12V14H272L258 36H86L72 14H0Z';

/** How long an invitation is open. */
export function ExpirationTimer({ endsAt }: { /** In Unix seconds. */ endsAt: number }) {
  // The format has no place for days, so the hours have to carry them.
  const { allHours, minutes } = splitDuration(useSecondsUntil(endsAt));
  // Passed as a value of the message, so the fainter colon sits wherever a translation puts {s}.
  const s = <TextStyles.CalloutM style={styles.separator}>{' : '}</TextStyles.CalloutM>;
  return (
    <View style={styles.row}>
      <FadingPlate d={OUTLINE} height={36} fill={0.1} stroke={0.05} />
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

/**
 * The row is as high as the 36 units the plate is drawn in, which keeps the tab from being
 * stretched vertically.
 */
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
