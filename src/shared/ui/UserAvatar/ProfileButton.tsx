import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { touchReach } from 'libs/design-kit/touchReach';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { UserAvatar } from './UserAvatar';

const messages = {
  label: { id: 'shared.ui.UserAvatar.ProfileButton.label', defaultMessage: 'Profile' },
};

interface Props {
  /** What a press is reported as. */
  event: string;
  isGradientBackground?: boolean;
}

/** The user's picture at the start of a screen's bar. It leads to the profile. */
export function ProfileButton({ event, isGradientBackground }: Props) {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();
  const account = useAccount();
  if (!account) return null;

  const openProfile = () => {
    analytics.trackEvent(event);
    navigate('Profile');
  };
  return (
    <View style={styles.button}>
      <TouchableOpacity
        role="button"
        aria-label={formatMessage(messages.label)}
        onPress={openProfile}
        style={styles.reach}
      >
        <UserAvatar
          user={account}
          size={rem(40)}
          radius={rem(16)}
          borderWidth={rem(2)}
          borderColor={Colors.white30}
          isGradientBackground={isGradientBackground}
        />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 'auto' }, reach: touchReach(rem(4)) });
