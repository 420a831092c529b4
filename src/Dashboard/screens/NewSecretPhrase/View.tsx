/*
 * Shows the new secret phrase, hidden at first, and lets the user reveal it, copy it and go on to
 * the check. The button that goes on appears only after the reveal, so nobody reaches the check
 * without having had the phrase on screen. The route's parameters are passed on unchanged, so the
 * next screen checks this very phrase.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { secretPhraseEvent } from 'src/shared/analytics/secretPhraseEvents';
import { useCopy } from 'src/shared/hooks/useCopy';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { ScreenshotPopup } from '../../components/NewSecretPhrase/ScreenshotPopup';
import { SeedPhrase } from '../../components/NewSecretPhrase/SeedPhrase';
import { PhraseScreen } from '../../components/SeedPhraseView/PhraseScreen';
import { ScreenshotWarning } from '../../components/SeedPhraseView/ScreenshotWarning';

const messages = {
  title: { id: 'Dashboard.screens.NewSecretPhrase.View.title', defaultMessage: 'New secret phrase' },
  savedAction: { id: 'Dashboard.screens.NewSecretPhrase.View.savedAction', defaultMessage: 'Continue' },
  copied: {
    id: 'Dashboard.screens.NewSecretPhrase.View.copied',
    defaultMessage: 'Phrase copied to clipboard',
  },
};

export function NewSecretPhraseView({ route: { params } }: ScreenProps<'NewSecretPhraseView'>) {
  const { navigate, goBack } = useAppNavigation();
  const copy = useCopy(messages.copied);
  // Local state, so a newly opened screen starts with the phrase hidden. Nothing here hides it
  // again after the reveal.
  const [isHidden, setHidden] = useState(true);

  const reveal = () => {
    analytics.trackEvent(secretPhraseEvent.VIEW_PHRASE_CLICKED);
    setHidden(false);
  };
  // The event carries no data: the phrase goes to the clipboard and must not get into analytics.
  const copyPhrase = () => {
    analytics.trackEvent(secretPhraseEvent.COPY_CLICKED);
    copy(params.key.seedPhrase);
  };

  return (
    <>
      <PhraseScreen
        title={<FormattedMessage {...messages.title} />}
        onBack={goBack}
        footer={
          !isHidden && (
            <TastyButton onPress={() => navigate('NewSecretPhraseConfirm', params)}>
              <FormattedMessage {...messages.savedAction} />
            </TastyButton>
          )
        }
      >
        <SeedPhrase isHidden={isHidden} secretKey={params.key} onShowPhrase={reveal} onCopy={copyPhrase} />
      </PhraseScreen>
      <ScreenshotWarning component={ScreenshotPopup} />
    </>
  );
}
