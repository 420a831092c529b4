/*
 * Shows the last account creation slide, where a download button takes the place of the swipe
 * hint. A press is tracked first and then opens the app's market page.
 */
import { StyleSheet } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { loginEvent } from 'src/shared/analytics/loginEvents';
import { Button, ButtonHPaddingSize, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { RavovozodLogoWhite } from 'src/shared/ravovozod/logos';
import { useOpenRavovozodAppInMarket } from 'src/shared/ravovozod/useOpenRavovozodAppInMarket';
import { Caption, Heading, Illustration } from '../Slides/chrome';
import { MessageRow } from '../Slides/MessageRow';
import picture from './assets/slide3.webp';

/**
 * The {ravovozod_logo} placeholder is filled with an element, not text, so translations must keep
 * its name and may move it within the sentence.
 */
const messages = {
  heading: {
    id: 'Authentication.components.AccountCreationSlides.Slide3.heading',
    defaultMessage: 'Start walking to get more ROZIV',
  },
  caption: {
    id: 'Authentication.components.AccountCreationSlides.Slide3.caption',
    defaultMessage: 'And come back to your ROZIV Wallet any time.',
  },
  downloadAction: {
    id: 'Authentication.components.AccountCreationSlides.Slide3.downloadAction',
    defaultMessage: 'Download {ravovozod_logo}',
  },
};

export function Slide3() {
  const openStorePage = useOpenRavovozodAppInMarket();

  // The event is sent before the page opens, so it counts presses, not pages that opened. Nothing
  // waits for the result.
  const download = () => {
    analytics.trackEvent(loginEvent.NEW_WALLET_DOWNLOAD_CLICKED);
    void openStorePage();
  };

  // The logo is 100 units wide on a narrow screen and 137 otherwise, both scaled by rem.
  return (
    <>
      <Heading text={messages.heading} />
      <Caption text={messages.caption} />
      <Button onPress={download} hPaddingSize={ButtonHPaddingSize.SMALL} style={styles.button}>
        <MessageRow
          message={messages.downloadAction}
          values={{ ravovozod_logo: <RavovozodLogoWhite width={rem(useIsNarrow() ? 100 : 137)} /> }}
        />
      </Button>
      <Illustration source={picture} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: rem(24) },
});
