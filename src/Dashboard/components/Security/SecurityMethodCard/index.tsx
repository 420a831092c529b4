/*
 * Joins the two halves of a method's card: MethodSummary is the part that stays visible,
 * SecurityMethodContent the part that opens on a press.
 */
import type { AuthenticationMethod } from '../../../store/security/securityApi';
import { MethodSummary } from '../MethodSummary';
import { CollapsableCard } from './CollapsableCard';
import { SecurityMethodContent } from './SecurityMethodContent';

/**
 * Handed over unformatted as titles, so the {key}, {date} and {time} slots are left for
 * MethodSummary to fill.
 */
const messages = {
  secretPhrase: {
    id: 'Dashboard.components.Security.SecurityMethodCard.index.secretPhrase',
    defaultMessage: 'Secret phrase',
  },
  originalSecretPhrase: {
    id: 'Dashboard.components.Security.SecurityMethodCard.index.originalSecretPhrase',
    defaultMessage: 'Original secret phrase',
  },
  magicKey: {
    id: 'Dashboard.components.Security.SecurityMethodCard.index.magicKey',
    defaultMessage: 'Magic Key - {key}',
  },
  createdAt: {
    id: 'Dashboard.components.Security.SecurityMethodCard.index.createdAt',
    defaultMessage: 'Created: {date} {time}',
  },
};

/**
 * The content takes both props, the summary only the method.
 */
export const SecurityMethodCard = (props: { method: AuthenticationMethod; hasFirebaseAuth: boolean }) => (
  <CollapsableCard expandedContent={<SecurityMethodContent {...props} />}>
    <MethodSummary method={props.method} titles={messages} />
  </CollapsableCard>
);
