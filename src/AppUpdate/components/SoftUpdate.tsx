import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import update from 'assets/images/appUpdate/update.webp';
import { Button, Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  title: { id: 'AppUpdate.components.SoftUpdate.title', defaultMessage: 'New version available' },
  subtitle: {
    id: 'AppUpdate.components.SoftUpdate.subtitle',
    defaultMessage:
      'To access all the new features and have a secure app, we recommend that you have latest version of the wallet.',
  },
  update: { id: 'AppUpdate.components.SoftUpdate.update', defaultMessage: 'Update the app' },
  skip: { id: 'AppUpdate.components.SoftUpdate.skip', defaultMessage: 'No thanks' },
};

export interface SoftUpdateProps {
  onUpdatePress?: () => void;
  onSkipPress?: () => void;
}

export const SoftUpdate = ({ onUpdatePress, onSkipPress }: SoftUpdateProps) => (
  <View style={styles.column}>
    <FastImage source={update} style={styles.picture} />
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={styles.subtitle}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <Button onPress={() => onUpdatePress?.()}>
      <FormattedMessage {...messages.update} />
    </Button>
    <Pressable role="button" onPress={onSkipPress} style={styles.skip}>
      <TextStyles.BodyM style={styles.skipText}>
        <FormattedMessage {...messages.skip} />
      </TextStyles.BodyM>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  column: { paddingTop: rem(62), paddingHorizontal: rem(16), paddingBottom: rem(46) },
  picture: { alignSelf: 'center', width: rem(142), height: rem(199) },
  title: { marginTop: rem(24), textAlign: 'center' },
  subtitle: { marginTop: rem(8), marginBottom: rem(24), color: Colors.white80, textAlign: 'center' },
  skip: { marginTop: rem(8), padding: rem(12) },
  skipText: { color: Colors.white60, textAlign: 'center' },
});
