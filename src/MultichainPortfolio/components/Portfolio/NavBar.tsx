/*
 * Lays out the bar at the top of the portfolio: a profile button and, beside it, the minting rate,
 * in its normal or its disabled form according to the connection flag in the store.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DisabledMintingRate } from 'src/Dashboard/components/Dashboard/MintingRate/DisabledMintingRate';
import { MintingRate } from 'src/Dashboard/components/Dashboard/MintingRate/MintingRate';
import { rem } from 'src/shared/design';
import { getIsRavovozodConnected } from 'src/shared/store/account/accountSelectors';
import { useAppSelector } from 'src/shared/store/hooks';
import { ProfileButton } from 'src/shared/ui/UserAvatar/ProfileButton';
import { portfolioEvent } from '../../events';

export function NavBar() {
  // The inset is added as a margin outside the bar's fixed height, so the content keeps its full
  // rem(56) below the status bar or notch.
  const { top } = useSafeAreaInsets();
  const isConnected = useAppSelector(getIsRavovozodConnected);
  return (
    <View style={[styles.bar, { marginTop: top }]}>
      <ProfileButton event={portfolioEvent.PROFILE_CLICKED} />
      {isConnected ? <MintingRate /> : <DisabledMintingRate />}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: rem(12),
    height: rem(56),
    marginHorizontal: rem(16),
  },
});
