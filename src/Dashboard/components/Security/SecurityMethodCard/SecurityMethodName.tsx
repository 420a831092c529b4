/*
 * Shows a method's type as an icon with a label. Both come from one table indexed by the type, so
 * there are no branches to extend, only entries to add.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { GoogleIcon, WhiteAppleIcon } from 'src/Authentication/components/Login/SocialButtons/icons';
import { SeedPhraseIcon } from 'src/Authentication/components/UniversalLogin/optionIcons';
import type { AuthenticationMethod } from '../../../store/security/securityApi';
import { rem, TextStyles } from 'src/shared/design';

const messages = {
  seedPhrase: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodName.seedPhrase',
    defaultMessage: 'Secret phrase',
  },
  apple: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodName.apple',
    defaultMessage: 'Apple ID',
  },
  google: {
    id: 'Dashboard.components.Security.SecurityMethodCard.SecurityMethodName.google',
    defaultMessage: 'Google',
  },
};

/**
 * The keys must match the values of the method's type. A type without an entry gives undefined,
 * and reading its icon would throw during rendering. SecurityMethods filters its list with
 * isKnownMethod before any card is drawn.
 */
const kinds = {
  seed_phrase: { icon: <SeedPhraseIcon opacity={1} />, label: messages.seedPhrase },
  apple: { icon: <WhiteAppleIcon width={16} height={16} />, label: messages.apple },
  google: { icon: <GoogleIcon width={13} height={18} />, label: messages.google },
};

export const SecurityMethodName = ({ method: { type } }: { method: AuthenticationMethod }) => (
  <View style={styles.name}>
    {kinds[type].icon}
    <TextStyles.CalloutM style={styles.label}>
      <FormattedMessage {...kinds[type].label} />
    </TextStyles.CalloutM>
  </View>
);

/**
 * Row and label can both shrink, which lets a long translation wrap beside the icon.
 */
const styles = StyleSheet.create({
  name: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: rem(6) },
  label: { flexShrink: 1 },
});
