import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { touchReach } from 'libs/design-kit/touchReach';
import { DisabledMintingRate } from 'src/Dashboard/components/Dashboard/MintingRate/DisabledMintingRate';
import { MintingRate } from 'src/Dashboard/components/Dashboard/MintingRate/MintingRate';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, rem } from 'src/shared/design';
import { useAccount } from 'src/shared/hooks/useAccount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { UserAvatar } from 'src/shared/ui/UserAvatar/UserAvatar';
import { portfolioEvent } from '../../events';

const messages = {
  profile: { id: 'MultichainPortfolio.components.Portfolio.NavBar.profile', defaultMessage: 'Profile' },
};

export function NavBar() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const account = useAccount();
  const isConnected = useAppSelector(getIsRavovozodConnected);

  const openProfile = () => {
    analytics.trackEvent(portfolioEvent.PROFILE_CLICKED);
    navigate('Profile');
  };

  return (
    <View style={[styles.bar, { marginTop: top }]}>
      {account && (
        <View style={styles.avatar}>
          <TouchableOpacity
            role="button"
            aria-label={formatMessage(messages.profile)}
            onPress={openProfile}
            style={styles.reach}
          >
            <UserAvatar
              user={account}
              size={rem(40)}
              radius={rem(16)}
              borderWidth={rem(2)}
              borderColor={Colors.white30}
            />
          </TouchableOpacity>
        </View>
      )}
      {isConnected ? <MintingRate /> : <DisabledMintingRate />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    height: rem(56),
    marginHorizontal: rem(16),
  },
  avatar: { marginEnd: 'auto', paddingEnd: rem(12) },
  reach: touchReach(rem(4)),
});
