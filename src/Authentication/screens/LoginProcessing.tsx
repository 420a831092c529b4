/*
 * Starts a phrase sign-in as soon as the screen mounts and shows a waiting layout meanwhile. A
 * sign-in that ran is recorded in the statistics, one that did not leads back, and an error is
 * recorded and handed to the SecretPhraseLogin route as a parameter.
 */
import { useIntl } from 'react-intl';
import { MaxParamaterLength, analytics } from 'src/shared/analytics/analytics';
import { loginEvent, universalLoginEvent } from 'src/shared/analytics/loginEvents';
import { BackgroundTasks } from 'src/shared/backgroundTasks';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppStore } from 'src/shared/store/hooks';
import type { ServerErrorBody } from 'src/utils/errorHelpers';
import { LoginProccesingLayout } from '../components/LoginProcessing/LoginProcessingLayout';
import { signInWithPhrase } from '../signIn/keySignIn';

const messages = {
  error: {
    id: 'Authentication.screens.LoginProcessing.error',
    defaultMessage: 'Login into Roziv Wallet failed, check your internet connection',
  },
};

/** A request that got no answer fails with a bare text, which has no words for the user. */
function describe(error: unknown): { type: 'api' | 'client'; text?: string } {
  // Anything can be thrown. Null becomes an empty object and a bare string has neither field, so
  // the text is then undefined and fail uses words of its own.
  const { errors, message } = (error ?? {}) as Partial<ServerErrorBody & Error>;
  const title = errors?.[0]?.title;
  return title ? { type: 'api', text: title } : { type: 'client', text: message };
}

/** Signs in with the phrase that it is given. The sign-in goes on when the user leaves. */
export function LoginProcessing({ route }: ScreenProps<'LoginProcessing'>) {
  const { formatMessage } = useIntl();
  const store = useAppStore();
  const { navigate, goBack } = useAppNavigation();

  const signIn = async () => {
    const hasRun = await signInWithPhrase(store, route.params.secretPhrase, { keep: 'after' });
    if (hasRun) analytics.trackEvent(universalLoginEvent.SUCCEED, { option: 'seed_phrase' });
    else goBack();
  };

  const fail = (error: unknown) => {
    const { type, text } = describe(error);
    // The statistics get the text cut to their limit, while the user sees it whole. With || an
    // empty text is replaced too.
    const message = text?.slice(0, MaxParamaterLength) || 'No error message';
    analytics.trackEvent(loginEvent.ERROR, { type, message });
    navigate('SecretPhraseLogin', { error: { title: text || formatMessage(messages.error) } });
  };

  useMount(() => void BackgroundTasks.run(signIn).catch(fail));

  return <LoginProccesingLayout />;
}
