/*
 * Generates a new secret phrase, keeps it covered until the user asks to see it, and offers to
 * copy it. The account isn't changed here: the keys travel as route params to SeedPhraseConfirm,
 * which does the replacing. The words, the copy button and the way forward all hang on one value,
 * shown, which exists when the keys are ready and the cover is off.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { getSeedPhraseChangeSource } from '../store/home/dashboardSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { secretPhraseEvent } from 'src/shared/analytics/secretPhraseEvents';
import { Button, ButtonColor, Colors, Icon, IconType, rem } from 'src/shared/design';
import { useCopy } from 'src/shared/hooks/useCopy';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { Heading } from 'src/shared/ui/Heading';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { ScreenshotPopup } from '../components/SeedPhraseConfirm/ScreenshotPopup';
import { CoveredPhrase } from '../components/SeedPhraseView/CoveredPhrase';
import { InfoPopup } from '../components/SeedPhraseView/InfoPopup';
import { PhraseHeading, PhraseScreen } from '../components/SeedPhraseView/PhraseScreen';
import { ScreenshotWarning } from '../components/SeedPhraseView/ScreenshotWarning';
import { SeedPhrase } from '../components/SeedPhraseView/SeedPhrase';
import { useGenerateSeedPhrase } from '../hooks/security/useGenerateSeedPhrase';

/**
 * The description names 12 words as plain text, so it and its translations have to change together
 * with the length of the generated phrase.
 */
const messages = {
  title: { id: 'Dashboard.screens.SeedPhraseView.title', defaultMessage: 'Secret phrase' },
  heading: { id: 'Dashboard.screens.SeedPhraseView.heading', defaultMessage: 'Your new secret phrase' },
  description: {
    id: 'Dashboard.screens.SeedPhraseView.description',
    defaultMessage:
      'Write down these 12 words or store securely in a password manager. The order is important!{br}{br}Don’t lose it or you will lose access to your ROZIV.',
  },
  copyAction: { id: 'Dashboard.screens.SeedPhraseView.copyAction', defaultMessage: 'Copy' },
  viewAction: { id: 'Dashboard.screens.SeedPhraseView.viewAction', defaultMessage: 'View secret phrase' },
  savedAction: { id: 'Dashboard.screens.SeedPhraseView.savedAction', defaultMessage: 'I’ve saved it' },
  copied: { id: 'Dashboard.screens.SeedPhraseView.copied', defaultMessage: 'Phrase copied to clipboard' },
};

export function SeedPhraseView() {
  const { navigate, goBack } = useAppNavigation();
  const flow = useAppSelector(getSeedPhraseChangeSource);
  const copy = useCopy(messages.copied);
  // Empty until the phrase has been made; until then the screen is busy and back navigation is
  // disabled.
  const keys = useGenerateSeedPhrase();
  // Kept in the component, so a newly mounted screen starts covered. Nothing here covers the
  // phrase again once it has been shown.
  const [isCovered, setCovered] = useState(true);
  const info = useRef<PopupHandle>(null);
  useDisableBackNavigation(!keys);
  // Both conditions have to hold. If the user uncovers before the keys are ready, shown stays
  // undefined and the cover remains; the words then appear by themselves when the keys arrive.
  // With the footer tied to it as well, nobody can go on to the check without having uncovered the
  // phrase.
  const shown = isCovered ? undefined : keys;

  const uncover = () => {
    analytics.trackEvent(secretPhraseEvent.VIEW_PHRASE_CLICKED, { flow });
    setCovered(false);
  };
  // Serves both the copy button and a press on the phrase itself, so the two count as the same
  // event.
  const copyPhrase = () => {
    analytics.trackEvent(secretPhraseEvent.COPY_CLICKED, { flow });
    // The controls that call this are drawn only with keys present, but the type still allows
    // none, and the condition satisfies it.
    if (keys) copy(keys.key.seedPhrase);
  };

  // The confirm screen gets the entire keys object, not just the phrase: it needs the public key
  // to recognise a finished replacement and the rest to choose the missing word. The screenshot
  // warning has no onClose here, so closing it isn't tracked as it is on the confirm screen.
  return (
    <>
      <PhraseScreen
        title={<FormattedMessage {...messages.title} />}
        onBack={goBack}
        isBusy={!keys}
        rightComponent={
          <View style={styles.info}>
            <Heading.InfoIcon isAbsolute={false} onPress={() => info.current?.present()} />
          </View>
        }
        footer={
          shown && (
            <Button
              onPress={() => navigate('SeedPhraseConfirm', shown)}
              testID={newSecretPhraseScreen.saveButton}
            >
              <FormattedMessage {...messages.savedAction} />
            </Button>
          )
        }
      >
        <PhraseHeading
          heading={<FormattedMessage {...messages.heading} />}
          description={<FormattedMessage {...messages.description} />}
        />
        {shown ? (
          <>
            <Button
              color={ButtonColor.SEMIWHITE}
              icon={<Icon type={IconType.COPY} />}
              onPress={copyPhrase}
              testID={newSecretPhraseScreen.copyButton}
            >
              <FormattedMessage {...messages.copyAction} />
            </Button>
            <SeedPhrase phrase={shown.key.seedPhrase} onPress={copyPhrase} />
          </>
        ) : (
          <CoveredPhrase>
            <Button
              color={ButtonColor.SEMIWHITE}
              onPress={uncover}
              style={styles.uncover}
              testID={newSecretPhraseScreen.showButton}
            >
              <FormattedMessage {...messages.viewAction} />
            </Button>
          </CoveredPhrase>
        )}
      </PhraseScreen>
      <PopupPresenter ref={info} component={InfoPopup} tapBackgroundToClose swipeToClose />
      <ScreenshotWarning component={ScreenshotPopup} />
    </>
  );
}

/**
 * The negative margin moves the icon rem(16) beyond the end of its slot. marginEnd follows the
 * writing direction, so in a right-to-left layout the shift goes to the left.
 */
const styles = StyleSheet.create({
  info: { marginEnd: -rem(16) },
  uncover: { borderRadius: rem(24), backgroundColor: Colors.violet },
});
