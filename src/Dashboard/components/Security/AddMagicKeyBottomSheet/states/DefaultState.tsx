/*
 * Renders the opening step of the sheet: logo, headline with stars, the list of benefits and the
 * buttons to choose from. It holds no state; the choice is made in SecureOptions, and
 * onOptionPress is only handed through to it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import logo from 'assets/images/security/magic_keys_logo.webp';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Benefits } from './components/Benefits';
import { MagicKeyStarsIcon } from './components/icons';
import { SecureOptions } from './components/SecureOptions';

const messages = {
  title: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.DefaultState.title',
    defaultMessage: 'Introducing',
  },
  headline: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.DefaultState.headline',
    defaultMessage: 'Rured Arev',
  },
};

export const DefaultState = ({ onOptionPress }: { onOptionPress: () => void }) => (
  <View>
    <FastImage source={logo} resizeMode="contain" style={styles.logo} />
    <TextStyles.TitleS style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleS>
    <View style={styles.headline}>
      <TextStyles.SecondaryHeadline role="heading" style={styles.name}>
        <FormattedMessage {...messages.headline} />
      </TextStyles.SecondaryHeadline>
      <MagicKeyStarsIcon />
    </View>
    <Benefits />
    <SecureOptions onOptionPress={onOptionPress} />
  </View>
);

/**
 * The start padding of 23 mirrors what stands on the other side of the name, the gap of 4 plus the
 * 19 of the stars' width, so the name itself is centred and not name and stars together. Change it
 * along with the icon's size or the gap. The name may shrink, so that a long translation wraps
 * instead of pushing the stars out of the row.
 */
const styles = StyleSheet.create({
  logo: { alignSelf: 'center', width: rem(208.8), height: rem(174) },
  title: { color: Colors.white60, textAlign: 'center' },
  headline: { flexDirection: 'row', justifyContent: 'center', gap: rem(4), paddingStart: rem(23) },
  name: { flexShrink: 1, textAlign: 'center' },
});
