import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { TextStyles, rem, Colors } from 'src/shared/design';
import { general, learnScreen } from 'src/shared/testIds';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { chunk } from 'src/shared/ui/chunk';

const messages = {
  comingSoonHeader: {
    id: 'Learn.components.Learn.InfoPopup.comingSoonHeader',
    defaultMessage: '<Placeholder>Coming soon:</Placeholder>{br}You caught us before we are ready!',
  },
  comingSoonDescription: {
    id: 'Learn.components.Learn.InfoPopup.comingSoonDescription',
    defaultMessage:
      'Thank you for showing interest in our Learn feature. We’re still working on this and your interest tells us it’s important.{br}{br}We’d love to talk to you about it and may reach out via email for a short talk.',
  },
  description: {
    id: 'Learn.components.Learn.InfoPopup.description',
    defaultMessage:
      '<Bold>Get paid to learn!</Bold>{br}{br}Start a quest to earn ROZIV for performing tasks that get you started on your web3 journey{br}{br}Earn ROZIV by completing a lesson and passing a quiz to test your knowledge',
  },
};

export enum InfoPopupType {
  COMING_SOON,
  FEATURE_INTRO,
}

export const InfoPopup = ({ type, close }: PopupBodyProps & { type: InfoPopupType }) => (
  <PopupCard onClose={close} closeTestID={general.learnScreenCloseButton} style={styles.card}>
    <BackgroundImage style={styles.ground} />
    <View style={styles.texts} testID={learnScreen.infoPopupContainer}>
      {type === InfoPopupType.COMING_SOON && (
        <TextStyles.TitleS role="heading" style={styles.header}>
          <FormattedMessage
            {...messages.comingSoonHeader}
            values={{ Placeholder: chunk(TextStyles.BodyL) }}
          />
        </TextStyles.TitleS>
      )}
      <TextStyles.BodyM style={styles.description} testID={learnScreen.description}>
        <FormattedMessage
          {...(type === InfoPopupType.COMING_SOON ? messages.comingSoonDescription : messages.description)}
          values={{ Bold: chunk(TextStyles.TitleS, undefined, learnScreen.descriptionBold) }}
        />
      </TextStyles.BodyM>
    </View>
  </PopupCard>
);

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.darkPurple },
  ground: { zIndex: -1 },
  texts: { gap: rem(16), padding: rem(24), paddingTop: rem(40) },
  header: { paddingEnd: rem(16) },
  description: { color: Colors.white80 },
});
