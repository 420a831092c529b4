/*
 * Words the warning shown before a method is deleted. WarningCard picks one of three descriptions
 * from the kind of method, fills in the provider's email and leaves the layout to RemovalWarning.
 */
import { FlowingMessage } from 'src/shared/ui/FlowingMessage';
import { isMagicKey, type AuthenticationMethod } from '../../../store/security/securityApi';
import { getProviderEmail } from '../getFirebaseProviderData';
import { RemovalWarning } from '../RemovalWarning';

/**
 * The two caution texts aren't used by name below: they reach RemovalWarning because the whole
 * table is passed as texts, so their keys can't be renamed here alone.
 */
const messages = {
  descriptionOriginalSeedPhrase: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.WarningCard.descriptionOriginalSeedPhrase',
    defaultMessage: 'You’re about to delete the\noriginal secret phrase',
  },
  descriptionSeedPhrase: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.WarningCard.descriptionSeedPhrase',
    defaultMessage: 'You’re about to delete\nthe secret phrase',
  },
  descriptionMagicKey: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.WarningCard.descriptionMagicKey',
    defaultMessage: 'You’re about to delete the\nMagic Key associated to\n{email}',
  },
  cautionHeader: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.WarningCard.cautionHeader',
    defaultMessage: 'This action can’t be undone',
  },
  cautionFooter: {
    id: 'Dashboard.components.Security.RemoveAuthMethodBottomSheet.WarningCard.cautionFooter',
    defaultMessage: 'You will have to use another security method to\nrecover your wallet',
  },
};

export function WarningCard({ method }: { method: AuthenticationMethod }) {
  // The flag original matters for phrases alone. For a Magic Key this choice is made too, but the
  // next line discards it.
  const ofPhrase = method.original ? messages.descriptionOriginalSeedPhrase : messages.descriptionSeedPhrase;
  // Only descriptionMagicKey has an {email} slot; the phrase texts ignore the value passed.
  const description = isMagicKey(method) ? messages.descriptionMagicKey : ofPhrase;
  return (
    <RemovalWarning
      description={<FlowingMessage {...description} values={{ email: getProviderEmail(method) }} />}
      texts={messages}
    />
  );
}
