/*
 * Connects the shared social button to the Google flow, in the same way as its Apple counterpart.
 * The hook useSecureWithGoogle supplies the action and its progress, and the store tells whether a
 * magic key exists. Unlike the Apple button, this one lets the caller decide whether it is
 * primary, since it may stand alone or beside the other.
 */
import { GoogleIcon } from 'src/Authentication/components/Login/SocialButtons/icons';
import { SocialButton } from 'src/Authentication/components/Login/SocialButtons/SocialButton';
import { getHasMagicKey } from '../../../../../store/security/securitySelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { useAppSelector } from 'src/shared/store/hooks';
import { useSecureWithGoogle } from '../../hooks/useSecureWithGoogle';
import { TickIcon } from './icons';

const messages = {
  title: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.SecureWithGoogleButton.title',
    defaultMessage: 'Secure with Google',
  },
};

export function SecureWithGoogleButton({ isPrimary, onPress }: { isPrimary?: boolean; onPress: () => void }) {
  const { addSecureWithGoogle, isLoading, isSecured } = useSecureWithGoogle();
  const hasMagicKey = useAppSelector(getHasMagicKey);

  // The order matters to the parent: onPress runs before any work begins. The addition runs on
  // unawaited, and isLoading blocks a second press meanwhile.
  const press = () => {
    onPress();
    analytics.trackEvent(securityEvent.SECURE_WITH_GOOGLE_CLICKED);
    void addSecureWithGoogle();
  };

  return (
    <SocialButton
      isSmall
      isPrimary={isPrimary}
      title={messages.title}
      Icon={isSecured ? TickIcon : GoogleIcon}
      isLoading={isLoading}
      disabled={isLoading || hasMagicKey}
      isUnavailable={isSecured}
      onPress={press}
    />
  );
}
