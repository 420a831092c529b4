/*
 * Draws the body of a popup that asks the reader to slow down: a picture, a title, an explanation
 * and one button. It keeps no state and decides nothing about when it appears. The button only
 * calls the close function that the popup's props bring along.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/learn/bg_roziv_fraud.webp';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';

const messages = {
  header: { id: 'Learn.components.Lesson.FraudPopup.header', defaultMessage: 'You seem in a hurry' },
  description: {
    id: 'Learn.components.Lesson.FraudPopup.description',
    defaultMessage:
      'To answer the quiz and earn ROZIV, it’s better to spend more time on the lesson rather than just skim reading',
  },
  action: { id: 'Learn.components.Lesson.FraudPopup.action', defaultMessage: 'Ok, I understand' },
};

/** Warns who tries to skip what they have hardly begun to read. */
export const FraudPopup = ({ close }: PopupBodyProps) => (
  <View style={[popupShape, styles.card]}>
    <BackgroundImage />
    <FastImage source={picture} aria-hidden resizeMode="contain" style={styles.picture} />
    <View style={styles.texts}>
      <TextStyles.TitleM role="heading" style={styles.title}>
        <FormattedMessage {...messages.header} />
      </TextStyles.TitleM>
      <TextStyles.BodyM style={styles.description}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyM>
      <Button onPress={close} style={styles.action}>
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  </View>
);

/**
 * The picture's height before scaling. The width follows from it by the factor 1.7625, so 178
 * gives about 314, and changing this number alone keeps the proportions.
 */
const HEIGHT = 178;

/**
 * The card's width is set after the shared popup shape and so wins over any width in it. On a
 * narrow card maxWidth cuts the picture's box down while its height stays; the contain mode then
 * shrinks the picture to fit instead of cropping it.
 */
const styles = StyleSheet.create({
  card: { width: '92%' },
  picture: { alignSelf: 'center', height: rem(HEIGHT), width: rem(HEIGHT * 1.7625), maxWidth: '100%' },
  texts: { gap: rem(8), padding: rem(20) },
  title: { textAlign: 'center' },
  description: { textAlign: 'center', color: Colors.white80 },
  action: { marginTop: rem(16) },
});
