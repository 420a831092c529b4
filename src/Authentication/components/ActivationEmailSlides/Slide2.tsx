/*
 * Shows the second activation e-mail slide, which tells the user which message to look for. A
 * button laid over the picture copies that message's subject through the hook shared with the last
 * slide, and the hook handles the tracking, the clipboard and the toast.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonHPaddingSize } from 'src/shared/design';
import { onboarding } from 'src/shared/testIds';
import { Caption, Illustration, SubHeading, SwipeHint } from '../Slides/chrome';
import picture from './assets/slide2.webp';
import { CopyIcon } from './CopyIcon';
import { useCopySubjectLine } from './subjectLine';

const messages = {
  heading: {
    id: 'Authentication.components.ActivationEmailSlides.Slide2.heading',
    defaultMessage: 'Find the email we sent you when you opted into ROZIV',
  },
  caption: {
    id: 'Authentication.components.ActivationEmailSlides.Slide2.caption',
    defaultMessage: 'Check the email your normally use for Ravovozod',
  },
  copyAction: {
    id: 'Authentication.components.ActivationEmailSlides.Slide2.copyAction',
    defaultMessage: 'Copy email subject line',
  },
  copied: {
    id: 'Authentication.components.ActivationEmailSlides.Slide2.copied',
    defaultMessage: 'Email subject copied to clipboard',
  },
};

export function Slide2() {
  // The first argument tells this button from the one on the last slide in analytics. The second
  // is the toast's text, shown only after the copy has succeeded.
  const copy = useCopySubjectLine('email_screen', messages.copied);
  return (
    <>
      <SubHeading text={messages.heading} />
      <Caption text={messages.caption} />
      <Illustration source={picture}>
        <Button
          icon={<CopyIcon />}
          hPaddingSize={ButtonHPaddingSize.SMALL}
          onPress={copy}
          style={styles.button}
          testID={onboarding.copyEmailButton}
        >
          <FormattedMessage {...messages.copyAction} />
        </Button>
      </Illustration>
      <SwipeHint />
    </>
  );
}

/**
 * The offset is a share of the parent, so the button keeps its place as the picture scales: 16% of
 * a height of 300 is 48.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', minWidth: '80%', maxWidth: '96%', top: '16%' },
});
