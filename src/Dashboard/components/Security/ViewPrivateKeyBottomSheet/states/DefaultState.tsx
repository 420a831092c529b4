/*
 * Shows the private key under a warning, with a button that copies it. If the parent asks for a
 * tap first, the reveal button of the hidden state takes the place of both the key and the copy
 * button. The tap is remembered in local state, so a newly mounted sheet asks again.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { profileEvent } from 'src/shared/analytics/profileEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useCopy } from 'src/shared/hooks/useCopy';
import { boldChunk } from 'src/shared/ui/chunk';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { AlertBadge } from '../../AlertBadge';
import { CopyPrivateKeyButton } from '../CopyPrivateKeyButton';
import { RevealButton } from './HiddenState';

/**
 * The `Bold` tag in `description` is matched by name with the `values` given below, so
 * translations have to keep it.
 */
const messages = {
  screenTitle: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.DefaultState.screenTitle',
    defaultMessage: 'Private Key',
  },
  title: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.DefaultState.title',
    defaultMessage: 'Don’t share it with anyone',
  },
  description: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.DefaultState.description',
    defaultMessage:
      'Your private key can be used to sign your transactions on the blockchain. Only use this if you know what you’re doing.\n\n<Bold>Sharing your private key will risk your assets.</Bold>',
  },
  copied: {
    id: 'Dashboard.components.Security.ViewPrivateKeyBottomSheet.states.DefaultState.copied',
    defaultMessage: 'Private key copied to clipboard',
  },
};

/** With `needsTap` the key is not drawn before the user has asked for it. */
export function DefaultState({ privateKey, needsTap }: { privateKey: string; needsTap: boolean }) {
  const copy = useCopy(messages.copied);
  // Goes from false to true and not back while the component is mounted. It has no effect when
  // `needsTap` is false.
  const [wasTapped, setTapped] = useState(false);

  // The event carries its name alone. Keep the key out of it, as analytics data leaves this
  // component.
  const copyKey = () => {
    analytics.trackEvent(profileEvent.PRIVATEKEY_COPIED);
    copy(privateKey);
  };

  // The key and its copy button share one branch, so the key can't be copied from here before it
  // is visible. With `needsTap` true and `wasTapped` false the button is drawn; any other pair
  // draws the key.
  return (
    <View style={styles.state}>
      <NavigationBar ignoreSafeArea title={<FormattedMessage {...messages.screenTitle} />} />
      <View style={styles.warning}>
        <AlertBadge color="yellow" />
        <TextStyles.CalloutL style={styles.title}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        <TextStyles.BodyS style={styles.description}>
          <FormattedMessage {...messages.description} values={{ Bold: boldChunk }} />
        </TextStyles.BodyS>
      </View>
      {needsTap && !wasTapped ? (
        <RevealButton onPress={() => setTapped(true)} />
      ) : (
        <>
          <TextStyles.BodyS style={styles.privateKey}>{privateKey}</TextStyles.BodyS>
          <CopyPrivateKeyButton onPress={copyKey} />
        </>
      )}
    </View>
  );
}

/**
 * `writingDirection` and `textAlign` are fixed for the key because it must read from left to right
 * in a right-to-left language too.
 */
const styles = StyleSheet.create({
  state: { gap: rem(12) },
  warning: {
    alignItems: 'center',
    gap: rem(8),
    padding: rem(20),
    borderRadius: rem(16),
    backgroundColor: Colors.yellow5,
  },
  title: { color: Colors.yellow, textAlign: 'center' },
  description: { color: Colors.white80, textAlign: 'center' },
  privateKey: {
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
    textAlign: 'left',
    writingDirection: 'ltr',
  },
});
