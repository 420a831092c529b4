/*
 * Shows the rules for keeping a secret phrase and, on the button, counts the step and moves on to
 * the screen that makes the phrase. It keeps no state; the flow read from the store serves the
 * event alone.
 */
import { FormattedMessage } from 'react-intl';
import { getSeedPhraseChangeSource } from '../store/home/dashboardSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { secretPhraseEvent } from 'src/shared/analytics/secretPhraseEvents';
import { Button } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { PhraseRules } from '../components/SeedPhraseView/PhraseRules';
import { PhraseScreen } from '../components/SeedPhraseView/PhraseScreen';

/**
 * The whole object is handed to PhraseRules, so its key names are a contract with that component
 * and can't be renamed here alone. The {br} in description1 is a placeholder that needs a value
 * when the text is formatted, and translations have to keep it.
 */
const messages = {
  title: { id: 'Dashboard.screens.SeedPhraseIntro.title', defaultMessage: 'Secret phrase' },
  heading: { id: 'Dashboard.screens.SeedPhraseIntro.heading', defaultMessage: 'Your new secret phrase' },
  subtitle1: { id: 'Dashboard.screens.SeedPhraseIntro.subtitle1', defaultMessage: 'Keep it safe' },
  description1: {
    id: 'Dashboard.screens.SeedPhraseIntro.description1',
    defaultMessage:
      'If you lose the secret phrase, no one (not even us) can recover it, you will lose your ROZIV.{br}{br}Save it in a password manager or write down in a safe place. Or both.',
  },
  subtitle2: { id: 'Dashboard.screens.SeedPhraseIntro.subtitle2', defaultMessage: 'Never share' },
  description2: {
    id: 'Dashboard.screens.SeedPhraseIntro.description2',
    defaultMessage: 'Never give this secret phrase to anyone. You could lose your ROZIV.',
  },
  subtitle3: { id: 'Dashboard.screens.SeedPhraseIntro.subtitle3', defaultMessage: 'Your new login' },
  description3: {
    id: 'Dashboard.screens.SeedPhraseIntro.description3',
    defaultMessage:
      'You will need this new secret phrase next time you log in as it will replace your old login methods.',
  },
  action: { id: 'Dashboard.screens.SeedPhraseIntro.action', defaultMessage: 'Create a new phrase' },
};

export function SeedPhraseIntro() {
  const { navigate, goBack } = useAppNavigation();
  // Comes from the store, where SeedPhraseImprove put it, because this screen is opened without
  // params.
  const flow = useAppSelector(getSeedPhraseChangeSource);

  // No key is passed on, as none exists yet: SeedPhraseView generates its own. Going back from
  // here therefore abandons nothing that was created.
  const proceed = () => {
    analytics.trackEvent(secretPhraseEvent.WARNING_PAGE_CLICKEDTHROUGH, { flow });
    navigate('SeedPhraseView');
  };

  return (
    <PhraseScreen
      title={<FormattedMessage {...messages.title} />}
      isClosing
      onBack={goBack}
      footer={
        <Button onPress={proceed}>
          <FormattedMessage {...messages.action} />
        </Button>
      }
      footerTestID={newSecretPhraseScreen.buttonContainer}
    >
      <PhraseRules texts={messages} />
    </PhraseScreen>
  );
}
