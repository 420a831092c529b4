/*
 * Introduces the new secret phrase with the rules for keeping it and the cost of adding it. The
 * keys are generated first, their public key is used to get a quote, and the quote's cost is shown
 * on the action. Going on hands the same keys to the next screen, so the phrase that the user will
 * see belongs to the key that was quoted. If the quote fails, a toast says so and the screen
 * closes.
 */
import { useEffect } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { UnreadAction } from 'src/shared/ui/Unread';
import { Drawer } from '../../components/NewSecretPhrase/Drawer';
import { IntroAction } from '../../components/NewSecretPhrase/IntroAction';
import { useAddSecretPhraseQuote } from '../../components/NewSecretPhrase/useAddSecretPhraseQuote';
import { PhraseRules } from '../../components/SeedPhraseView/PhraseRules';
import { PhraseScreen } from '../../components/SeedPhraseView/PhraseScreen';
import { useGenerateSeedPhrase } from '../../hooks/security/useGenerateSeedPhrase';

/**
 * The whole table is handed to the rules component as its texts, so the names of the keys matter
 * there too, not just in this component.
 */
const messages = {
  title: { id: 'Dashboard.screens.NewSecretPhrase.Intro.title', defaultMessage: 'New secret phrase' },
  heading: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.heading',
    defaultMessage: 'Creating your new\nsecret phrase',
  },
  subtitle1: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.subtitle1',
    defaultMessage: 'Back it up and keep it safe',
  },
  description1: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.description1',
    defaultMessage:
      'If you lose this secret phrase, no one (not even the Roziv wallet team) can recover it, and you could potentially lose your funds.\n\nWe suggest saving it in a password manager or writing it down in multiple places.',
  },
  subtitle2: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.subtitle2',
    defaultMessage: 'Never share it with anyone',
  },
  description2: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.description2',
    defaultMessage: 'Never give this secret phrase to anyone. You could lose your ROZIV.',
  },
  subtitle3: { id: 'Dashboard.screens.NewSecretPhrase.Intro.subtitle3', defaultMessage: 'New login details' },
  description3: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.description3',
    defaultMessage:
      'This secret phrase will replace your old login methods through Ravovozod. So you will need to use it next time you log in.',
  },
  quoteError: {
    id: 'Dashboard.screens.NewSecretPhrase.Intro.quoteError',
    defaultMessage: 'Something went wrong',
  },
};

export function NewSecretPhraseIntro() {
  const intl = useIntl();
  const toast = useToast();
  const { navigate, goBack } = useAppNavigation();
  // The keys can still be absent in the first renders, hence the optional access below and the
  // check before going on.
  const keys = useGenerateSeedPhrase();
  const { quote, isError, balance } = useAddSecretPhraseQuote(keys?.key.publicKey);
  // A total that is zero or not there yet gives way to the subtotal. A total of '0' with a
  // subtotal of '0.02' shows 0.02, while a total of '0.03' is shown as it is. Without a quote the
  // cost is undefined.
  const cost = Number(quote?.fee_total.human) ? quote?.fee_total.human : quote?.fee_subtotal.human;

  // This is an effect because showing a toast and navigating are not allowed during a render. It
  // does nothing until isError turns true.
  useEffect(() => {
    if (!isError) return;
    toast.show(ToastFabric.error(intl.formatMessage(messages.quoteError)));
    goBack();
  }, [goBack, intl, isError, toast]);

  // When there is no quote because the balance couldn't be read, the drawer offers an action for
  // that reading in place of the intro action. Otherwise a press goes on only when both the keys
  // and a cost are there, and is ignored before that.
  return (
    <PhraseScreen
      title={<FormattedMessage {...messages.title} />}
      onBack={goBack}
      drawer={
        <Drawer>
          {!quote && balance.hasFailed ? (
            <UnreadAction reading={balance} />
          ) : (
            <IntroAction quote={cost} onPress={() => keys && cost && navigate('NewSecretPhraseView', keys)} />
          )}
        </Drawer>
      }
    >
      <PhraseRules texts={messages} />
    </PhraseScreen>
  );
}
