/*
 * Connects the shared social button to the Apple flow. The hook useSecureWithApple supplies the
 * action and its progress, while the store tells whether a magic key exists. The icon turns into a
 * tick once this provider is secured.
 */
import { BlackAppleIcon } from 'src/Authentication/components/Login/SocialButtons/icons';
import { SocialButton } from 'src/Authentication/components/Login/SocialButtons/SocialButton';
import { getHasMagicKey } from '../../../../../store/security/securitySelectors';
import { analytics } from 'src/shared/analytics/analytics';
import { securityEvent } from 'src/shared/analytics/securityEvents';
import { useAppSelector } from 'src/shared/store/hooks';
import { useSecureWithApple } from '../../hooks/useSecureWithApple';
import { TickIcon } from './icons';

const messages = {
  title: {
    id: 'Dashboard.components.Security.AddMagicKeyBottomSheet.states.components.SecureWithAppleButton.title',
    defaultMessage: 'Secure with Apple',
  },
};

export function SecureWithAppleButton({ onPress }: { onPress: () => void }) {
  const { addSecureWithApple, isLoading, isSecured } = useSecureWithApple();
  // An existing magic key disables the button just as loading does, independently of isSecured,
  // which governs the tick and the unavailable look.
  const hasMagicKey = useAppSelector(getHasMagicKey);

  // The parent is told first, before the addition starts, and the addition isn't awaited; its
  // progress comes back through isLoading.
  const press = () => {
    onPress();
    analytics.trackEvent(securityEvent.SECURE_WITH_APPLE_CLICKED);
    void addSecureWithApple();
  };

  return (
    <SocialButton
      isSmall
      isPrimary
      title={messages.title}
      Icon={isSecured ? TickIcon : BlackAppleIcon}
      isLoading={isLoading}
      disabled={isLoading || hasMagicKey}
      isUnavailable={isSecured}
      onPress={press}
    />
  );
}
