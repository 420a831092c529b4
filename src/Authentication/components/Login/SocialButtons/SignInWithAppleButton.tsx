/*
 * Joins Apple's login hook, its title and its mark into one social button; `useSocialButton`
 * supplies the press handler and the states.
 */
import { useLoginWithApple } from '../../../hooks/useLoginWithApple';
import { BlackAppleIcon, WhiteAppleIcon } from './icons';
import { SocialButton } from './SocialButton';
import { useSocialButton, type SignInButtonProps } from './useSocialButton';

const messages = {
  title: {
    id: 'Authentication.components.Login.SocialButtons.SignInWithAppleButton.title',
    defaultMessage: 'Continue with Apple',
  },
};

/**
 * The mark contrasts with the button: black on the white primary look, white otherwise.
 */
export function SignInWithAppleButton({ isPrimary, triggerSocialLogin }: SignInButtonProps) {
  const button = useSocialButton(useLoginWithApple(), triggerSocialLogin);
  return (
    <SocialButton
      {...button}
      title={messages.title}
      Icon={isPrimary ? BlackAppleIcon : WhiteAppleIcon}
      isPrimary={isPrimary}
    />
  );
}
