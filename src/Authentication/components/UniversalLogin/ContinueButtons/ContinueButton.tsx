/*
 * Draws one tile of a sign-in row: a provider's logo, or a spinner in its place while that sign-in
 * runs. The tile keeps no state; its type picks the logo and the spoken name from one table, and
 * the caller supplies the flags and the press handler.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { loader18White } from 'assets/lottie/loader18White';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';
import { RavovozodIcon } from 'src/shared/ravovozod/logos';
import { GoogleIcon, WhiteAppleIcon } from '../../Login/SocialButtons/icons';

/**
 * The keys are also the allowed values of the type prop, so an entry added here is at once
 * accepted there.
 */
const tiles = {
  google: { name: 'Google', logo: <GoogleIcon width={rem(20)} height={rem(20)} /> },
  apple: { name: 'Apple', logo: <WhiteAppleIcon width={rem(16)} height={rem(24)} /> },
  ravovozod: { name: 'Ravovozod', logo: <RavovozodIcon width={rem(22)} height={rem(22)} /> },
};

interface Props {
  type: keyof typeof tiles;
  isLoading?: boolean;
  /**
   * Not derived from isLoading: with isLoading true and this false, the tile shows a spinner but
   * can still be pressed.
   */
  isDisabled: boolean;
  onPress: () => void;
}

export const ContinueButton = ({ type, isLoading = false, isDisabled, onPress }: Props) => (
  <TouchableOpacity
    role="button"
    aria-label={tiles[type].name}
    aria-busy={isLoading}
    aria-disabled={isDisabled}
    activeOpacity={0.8}
    disabled={isDisabled}
    onPress={onPress}
    style={styles.tile}
  >
    <View style={styles.reach} />
    {isLoading ? (
      <Animation source={loader18White} autoPlay loop fit="cover" style={styles.loader} />
    ) : (
      tiles[type].logo
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    maxWidth: rem(120),
    height: rem(42),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.white10,
    backgroundColor: Colors.darkPurple30,
  },
  reach: innerTouchReach(rem(2)),
  loader: { width: rem(75), height: rem(25) },
});
