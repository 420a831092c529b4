/*
 * Shows one authentication method as a card, with a bin beside it when the method may be removed.
 * The card reports taps through onPress and the bin through onRemove, both with the method itself;
 * opening and deleting are left to the parent. Whether the card reacts depends on usePhraseOf, and
 * whether the bin appears depends on the method, the Firebase flag and the store.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { usePhraseOf } from '../../hooks/security/usePhraseOf';
import { isMagicKey, type AuthenticationMethod } from '../../store/security/securityApi';
import { getHasOtherMethod } from '../../store/security/securitySelectors';
import { Card } from './Card';
import { TrashBinIcon } from './icons';
import { MethodSummary } from './MethodSummary';

const messages = {
  secretPhrase: {
    id: 'Dashboard.components.Security.AuthenticationMethodCard.secretPhrase',
    defaultMessage: 'Secret Phrase',
  },
  originalSecretPhrase: {
    id: 'Dashboard.components.Security.AuthenticationMethodCard.originalSecretPhrase',
    defaultMessage: 'Original Secret Phrase',
  },
  magicKey: {
    id: 'Dashboard.components.Security.AuthenticationMethodCard.magicKey',
    defaultMessage: 'Magic Key - {key}',
  },
  createdAt: {
    id: 'Dashboard.components.Security.AuthenticationMethodCard.createdAt',
    defaultMessage: 'Created: {date} {time}',
  },
  remove: {
    id: 'Dashboard.components.Security.AuthenticationMethodCard.remove',
    defaultMessage: 'Delete magic key',
  },
};

interface Props {
  method: AuthenticationMethod;
  hasFirebaseAuth: boolean;
  onPress: (method: AuthenticationMethod) => void;
  onRemove: (method: AuthenticationMethod) => void;
}

export function AuthenticationMethodCard({ method, hasFirebaseAuth, onPress, onRemove }: Props) {
  const intl = useIntl();
  const { isViewable } = usePhraseOf(method);
  const hasOtherMethod = useAppSelector((state) => getHasOtherMethod(state, method));
  // All three must hold: it is a magic key, there is Firebase authentication, and another method
  // exists. The last one keeps the user from deleting the only way in, so a lone magic key gets no
  // bin.
  const isRemovable = isMagicKey(method) && hasFirebaseAuth && hasOtherMethod;
  return (
    <View>
      <Card disabled={!isViewable} onPress={() => onPress(method)} style={isRemovable && styles.removable}>
        <MethodSummary method={method} titles={messages} />
      </Card>
      {isRemovable && (
        <TouchableOpacity
          role="button"
          aria-label={intl.formatMessage(messages.remove)}
          onPress={() => onRemove(method)}
          style={styles.bin}
        >
          <TrashBinIcon />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The wider end padding keeps the summary clear of the bin, which is laid over the card's end at
 * full height. The bin is a sibling of the card and not its child, so it still works while the
 * card is disabled, and a tap on it isn't also a tap on the card.
 */
const styles = StyleSheet.create({
  removable: { paddingEnd: rem(52) },
  bin: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: rem(64),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
