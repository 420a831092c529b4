/*
 * Offers the deletion of a method, or explains why it can't be deleted. Two selectors decide:
 * getHasOtherMethod whether there is a button at all, getIsKeyShared which sheet the button may
 * open. Nothing is deleted here; the press is tracked and the method is passed on to the sheet
 * that asks for confirmation.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text } from 'react-native';
import { isMagicKey, type AuthenticationMethod } from '../../../store/security/securityApi';
import { getHasOtherMethod, getIsKeyShared } from '../../../store/security/securitySelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { Button, ButtonBorderRadius, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { TrashBinIcon } from '../icons';

const messages = {
  deleteMagicKey: {
    id: 'Dashboard.components.Security.SecurityMethodCard.DeleteButton.deleteMagicKey',
    defaultMessage: 'Delete magic key',
  },
  deleteSeedPhrase: {
    id: 'Dashboard.components.Security.SecurityMethodCard.DeleteButton.deleteSeedPhrase',
    defaultMessage: 'Delete secret phrase',
  },
  disabledSingleMagicKey: {
    id: 'Dashboard.components.Security.SecurityMethodCard.DeleteButton.disabledSingleMagicKey',
    defaultMessage: 'Magic key can’t be deleted unless there is another authentication method active.',
  },
  disabledSingleSeedPhrase: {
    id: 'Dashboard.components.Security.SecurityMethodCard.DeleteButton.disabledSingleSeedPhrase',
    defaultMessage: 'Seed phrase can’t be deleted unless there is another authentication method active.',
  },
};

export function DeleteButton({ method }: { method: AuthenticationMethod }) {
  const { navigate } = useAppNavigation();
  // Both selectors run before the early return below, since React needs the same hooks in the same
  // order on each render.
  const hasOtherMethod = useAppSelector((state) => getHasOtherMethod(state, method));
  const isKeyShared = useAppSelector((state) => getIsKeyShared(state, method));
  // The last way into the wallet must stay, so a notice takes the button's place. As the value
  // comes from the store, the button gives way to the notice if the other methods go while the
  // card is shown.
  if (!hasOtherMethod) {
    return (
      <TextStyles.Footnote style={styles.notice}>
        <FormattedMessage
          {...(isMagicKey(method) ? messages.disabledSingleMagicKey : messages.disabledSingleSeedPhrase)}
        />
      </TextStyles.Footnote>
    );
  }

  const remove = () => {
    // Counts the press, not a removal: the user can still cancel in the sheet that opens.
    analytics.trackEvent(securityEvent.SECMETHOD_REMOVAL_CLICKED, { method: method.type });
    // The relayer would delete the key. Where it is shared, or not known, only the server's record goes.
    const keepsKey = isKeyShared || (isMagicKey(method) && !method.recovery_public_key);
    // A Magic Key with a recovery_public_key that isn't shared goes to RemoveAuthMethod; the same
    // key without a recovery_public_key goes to RemoveMagicKey. For a phrase, isKeyShared alone
    // decides.
    navigate(keepsKey ? 'RemoveMagicKey' : 'RemoveAuthMethod', { method });
  };
  return (
    <Button
      type={ButtonType.TERTIARY}
      borderRadius={ButtonBorderRadius.ROUNDED_12}
      icon={<TrashBinIcon fill={Colors.red} />}
      onPress={remove}
      style={styles.button}
    >
      <Text style={styles.label}>
        <FormattedMessage {...(isMagicKey(method) ? messages.deleteMagicKey : messages.deleteSeedPhrase)} />
      </Text>
    </Button>
  );
}

const styles = StyleSheet.create({
  notice: {
    padding: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
    color: Colors.white60,
    textAlign: 'center',
  },
  button: { borderRadius: rem(12), backgroundColor: Colors.red10 },
  label: { color: Colors.red },
});
