/*
 * Shows the last activation e-mail slide, with no swipe hint. It repeats the subject line with a
 * button to copy it, and a second button opens the mail app. The subject on screen and the one
 * copied come from the same constant, though its marks are drawn differently.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import { openInbox } from 'platform/mailApp';
import { analytics } from 'src/shared/analytics/analytics';
import { loginEvent } from 'src/shared/analytics/loginEvents';
import {
  Button,
  ButtonColor,
  ButtonHPaddingSize,
  ButtonType,
  Colors,
  TextStyles,
  rem,
} from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { Illustration } from '../Slides/chrome';
import picture from './assets/slide5.webp';
import { CopyIcon } from './CopyIcon';
import { SUBJECT_LINE, useCopySubjectLine } from './subjectLine';

const messages = {
  subjectCaption: {
    id: 'Authentication.components.ActivationEmailSlides.Slide5.subjectCaption',
    defaultMessage: 'In case you missed it, here is the subject line again:',
  },
  subjectAction: {
    id: 'Authentication.components.ActivationEmailSlides.Slide5.subjectAction',
    defaultMessage: 'Copy email subject line',
  },
  copied: {
    id: 'Authentication.components.ActivationEmailSlides.Slide5.copied',
    defaultMessage: 'Email subject copied to clipboard',
  },
  actionHeading: {
    id: 'Authentication.components.ActivationEmailSlides.Slide5.actionHeading',
    defaultMessage: 'And now let’s',
  },
  actionTitle: {
    id: 'Authentication.components.ActivationEmailSlides.Slide5.actionTitle',
    defaultMessage: 'Open your email',
  },
};

/**
 * Tracked before the attempt, so the event counts presses. If no inbox can be opened the rejection
 * is dropped and the slide stays as it is.
 */
function openMailApp() {
  analytics.trackEvent(loginEvent.EMAIL_OPEN_CLICKED);
  openInbox().catch(() => undefined);
}

export function Slide5() {
  const copy = useCopySubjectLine('final_screen', messages.copied);
  // The capturing group makes split keep the marks as parts of their own: "…code ", mark, "Do not
  // delete or share ", mark. Each mark is then drawn as a styled "!", while aria-label and the
  // clipboard keep the original character. The index can serve as key because the text is
  // constant.
  return (
    <>
      <View style={styles.panel}>
        <TextStyles.BodyM style={styles.caption}>
          <FormattedMessage {...messages.subjectCaption} />
        </TextStyles.BodyM>
        <TextStyles.TitleS aria-label={SUBJECT_LINE}>
          {SUBJECT_LINE.split(/(\u2757)/).map((part, index) => (
            <Text key={index} style={part === '\u2757' && styles.mark}>
              {part.replace('\u2757', '!')}
            </Text>
          ))}
        </TextStyles.TitleS>
        <Button
          type={ButtonType.SECONDARY}
          color={ButtonColor.WHITE}
          hPaddingSize={ButtonHPaddingSize.SMALL}
          icon={<CopyIcon />}
          onPress={copy}
          style={useIsNarrow() && styles.wide}
        >
          <FormattedMessage {...messages.subjectAction} />
        </Button>
      </View>
      <TextStyles.TitleS style={styles.heading}>
        <FormattedMessage {...messages.actionHeading} />
      </TextStyles.TitleS>
      <Button onPress={openMailApp}>
        <FormattedMessage {...messages.actionTitle} />
      </Button>
      <Illustration source={picture} />
    </>
  );
}

/**
 * The panel's margin of -16 and padding of 16 cancel out: its background reaches past the slide's
 * content, yet its text stays aligned with the rest. On narrow screens the copy button takes back
 * 10 of those 16 on each side.
 */
const styles = StyleSheet.create({
  panel: {
    gap: rem(12),
    margin: rem(-16),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.darkPurple60,
  },
  // The sign itself is missing from the app's faces and from some browsers.
  mark: { ...TextStyles.BlackFont, color: Colors.red },
  wide: { marginHorizontal: rem(-10) },
  caption: { color: Colors.white60 },
  heading: { marginTop: rem(40), marginBottom: rem(12), textAlign: 'center' },
});
