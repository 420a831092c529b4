/*
 * Opens the sheet with the secret phrase, and renders nothing for a method whose phrase can't be
 * viewed.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { usePhraseOf } from '../../../hooks/security/usePhraseOf';
import type { AuthenticationMethod } from '../../../store/security/securityApi';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FaintButton } from '../FaintButton';
import { EyeIcon } from '../icons';

const messages = {
  caption: {
    id: 'Dashboard.components.Security.SecurityMethodCard.ViewSecretPhraseButton.caption',
    defaultMessage: 'View secret phrase',
  },
};

export function ViewSecretPhraseButton({ method }: { method: AuthenticationMethod }) {
  const { navigate } = useAppNavigation();
  // The hook runs on each render, ahead of the return, so the hook order stays the same.
  if (!usePhraseOf(method).isViewable) return null;
  // Only the method goes into the route's params; the sheet calls usePhraseOf again to get the
  // phrase.
  return (
    <FaintButton
      icon={<EyeIcon />}
      onPress={() => navigate('SecretPhrase', { method })}
      style={styles.button}
    >
      <FormattedMessage {...messages.caption} />
    </FaintButton>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: rem(12) },
});
