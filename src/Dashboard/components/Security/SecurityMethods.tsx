/*
 * Lists the user's security methods as cards, with an offer to add a Magic Key in front when there
 * is none. The methods come from the parent, while the hidden ids and the Magic Key check come
 * from the store. Presses are passed up through the callbacks.
 */
import { FormattedMessage } from 'react-intl';
import { useAppSelector } from 'src/shared/store/hooks';
import { useHasFirebaseAuth } from '../../hooks/security/useHasFirebaseAuth';
import { getMethodKey, type AuthenticationMethod } from '../../store/security/securityApi';
import { getHasMagicKey, getHiddenAuthenticationMethodsIds } from '../../store/security/securitySelectors';
import { AddMagicKeyCard } from './AddMagicKeyCard';
import { AuthenticationMethodCard } from './AuthenticationMethodCard';
import { isKnownMethod } from './MethodSummary';
import { Section } from './Section';

const messages = {
  securityMethods: {
    id: 'Dashboard.components.Security.SecurityMethods.securityMethods',
    defaultMessage: 'Security methods',
  },
};

interface Props {
  securityMethods?: AuthenticationMethod[];
  onSecurityMethodPress: (method: AuthenticationMethod) => void;
  onSecurityMethodRemove: (method: AuthenticationMethod) => void;
  onAddMagicKeyPress: () => void;
}

export function SecurityMethods({
  securityMethods = [],
  onSecurityMethodPress,
  onSecurityMethodRemove,
  onAddMagicKeyPress,
}: Props) {
  const hasFirebaseAuth = useHasFirebaseAuth();
  const hasMagicKey = useAppSelector(getHasMagicKey);
  const hiddenIds = useAppSelector(getHiddenAuthenticationMethodsIds);
  // Hidden ids include methods whose relayed removal is still running. With methods a, b and c and
  // b hidden, a and c remain, in the order given.
  const visible = securityMethods.filter((method) => isKnownMethod(method) && !hiddenIds.includes(method.id));
  // With nothing to list the whole section goes, the heading and the Magic Key offer included.
  if (visible.length === 0) return null;
  return (
    <Section heading={<FormattedMessage {...messages.securityMethods} />}>
      {!hasMagicKey && <AddMagicKeyCard onPress={onAddMagicKeyPress} />}
      {visible.map((method) => (
        <AuthenticationMethodCard
          key={getMethodKey(method)}
          method={method}
          hasFirebaseAuth={hasFirebaseAuth}
          onPress={onSecurityMethodPress}
          onRemove={onSecurityMethodRemove}
        />
      ))}
    </Section>
  );
}
