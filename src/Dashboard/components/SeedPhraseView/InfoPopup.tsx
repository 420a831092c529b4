import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseButton, Colors, rem, TextStyles } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { PopupPanel } from './PopupCard';

const messages = {
  title: { id: 'Dashboard.components.SeedPhraseView.InfoPopup.title', defaultMessage: 'Your secret phrase' },
  description: {
    id: 'Dashboard.components.SeedPhraseView.InfoPopup.description',
    defaultMessage:
      'Your secret phrase is your blockchain login. If you lose it, no one (not even the Roziv wallet team) can recover it, and you will lose your funds.{br}{br}Never give this secret phrase to anyone or you could lose your assets.{br}This phrase will replace your old login method (Ravovozod app and email link). You will need to use this secret phrase next time you log in.',
  },
};

export const InfoPopup = ({ close }: PopupBodyProps) => (
  <PopupPanel>
    <ScrollView bounces={false} style={styles.texts}>
      <TextStyles.TitleS role="heading" style={styles.title} testID={newSecretPhraseScreen.infoTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      <TextStyles.BodyM testID={newSecretPhraseScreen.infoDescription}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyM>
    </ScrollView>
    <View style={styles.close}>
      <CloseButton onPress={close} testID={newSecretPhraseScreen.closeButton} />
    </View>
  </PopupPanel>
);

const styles = StyleSheet.create({
  texts: { maxHeight: rem(480) },
  title: { marginBottom: rem(12), marginEnd: rem(24), color: Colors.pink },
  close: { position: 'absolute', top: rem(4), end: rem(4) },
});
