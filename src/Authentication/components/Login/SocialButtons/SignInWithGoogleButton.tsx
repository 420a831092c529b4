/*
 * Joins Google's login hook, its title and its mark into one social button, with the press handler
 * and states from `useSocialButton`.
 */
import { useLoginWithGoogle } from '../../../hooks/useLoginWithGoogle';
import { GoogleIcon } from './icons';
import { SocialButton } from './SocialButton';
import { useSocialButton, type SignInButtonProps } from './useSocialButton';

const messages = {
  title: {
    id: 'Authentication.components.Login.SocialButtons.SignInWithGoogleButton.title',
    defaultMessage: 'Continue with Google',
  },
};

/**
 * The mark has its own colours, so `isPrimary` changes only the button around it.
 */
export function SignInWithGoogleButton({ isPrimary, triggerSocialLogin }: SignInButtonProps) {
  const button = useSocialButton(useLoginWithGoogle(), triggerSocialLogin);
  return <SocialButton {...button} title={messages.title} Icon={GoogleIcon} isPrimary={isPrimary} />;
}
