/*
 * Lists the wallet's security methods in a section, headed by an invitation to add a magic key as
 * long as there is none. The methods come from the parent, whereas the presence of a magic key is
 * read from the store. Methods that isKnownMethod rejects are left out.
 */
import { FormattedMessage } from 'react-intl';
import { useAppSelector } from 'src/shared/store/hooks';
import { useHasFirebaseAuth } from '../../hooks/security/useHasFirebaseAuth';
import { getMethodKey, type AuthenticationMethod } from '../../store/security/securityApi';
import { getHasMagicKey } from '../../store/security/securitySelectors';
import { AddMagicKeyCard } from './AddMagicKeyCard';
import { isKnownMethod } from './MethodSummary';
import { Section } from './Section';
import { SecurityMethodCard } from './SecurityMethodCard';

const messages = {
  securityMethods: {
    id: 'Dashboard.components.Security.CollapsableSecurityMethods.securityMethods',
    defaultMessage: 'Security methods',
  },
};

interface Props {
  /**
   * May be undefined, for which the default of an empty list stands in: the section then shows its
   * heading and, without a magic key, the invitation.
   */
  securityMethods?: AuthenticationMethod[];
  onAddMagicKeyPress: () => void;
}

export function CollapsableSecurityMethods({ securityMethods = [], onAddMagicKeyPress }: Props) {
  // Asked once here and passed down, so all cards work with the same answer.
  const hasFirebaseAuth = useHasFirebaseAuth();
  const hasMagicKey = useAppSelector(getHasMagicKey);
  return (
    <Section heading={<FormattedMessage {...messages.securityMethods} />}>
      {!hasMagicKey && <AddMagicKeyCard onPress={onAddMagicKeyPress} />}
      {securityMethods.filter(isKnownMethod).map((method) => (
        <SecurityMethodCard key={getMethodKey(method)} method={method} hasFirebaseAuth={hasFirebaseAuth} />
      ))}
    </Section>
  );
}
