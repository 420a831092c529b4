import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import update from 'assets/images/appUpdate/update.webp';
import warning from 'assets/images/appUpdate/warning.webp';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { CentredPage } from 'src/shared/ui/CentredPage';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { AppUpdate } from '../AppUpdate';

const messages = {
  title: { id: 'AppUpdate.screens.HardUpdate.title', defaultMessage: 'Important update' },
  subtitle: {
    id: 'AppUpdate.screens.HardUpdate.subtitle',
    defaultMessage: 'To continue using the Roziv wallet you need to update your app to the latest version.',
  },
  update: { id: 'AppUpdate.screens.HardUpdate.update', defaultMessage: 'Update the app' },
};

export const HardUpdate = () => (
  <CentredPage>
    <FastImage source={update} style={styles.picture} />
    <FastImage source={warning} style={styles.warning} />
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={styles.subtitle}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <Button onPress={() => AppUpdate.startUpdate(true)}>
      <FormattedMessage {...messages.update} />
    </Button>
  </CentredPage>
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: rem(170), height: rem(239) },
  warning: { alignSelf: 'center', width: rem(48), height: rem(48), marginTop: rem(32) },
  title: { marginTop: rem(16), textAlign: 'center' },
  subtitle: {
    marginTop: rem(8),
    marginBottom: rem(32),
    marginHorizontal: rem(16),
    color: Colors.white80,
    textAlign: 'center',
  },
});
