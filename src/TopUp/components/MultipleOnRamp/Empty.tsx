import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/topUp/not_available.webp';
import { rem, TextStyles } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { selectEnabled, selectRequested } from 'src/shared/store/notifications';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NotifyButton } from './NotifyButton';

const messages = {
  title: {
    id: 'TopUp.components.MultipleOnRamp.Empty.title',
    defaultMessage: 'Buy is not available in{br}your region',
  },
};

export function Empty() {
  const isSettled = useAppSelector((state) => selectEnabled(state) || selectRequested(state));
  return (
    <View>
      <FastImage source={picture} style={styles.picture} />
      <TextStyles.TitleS role="heading" style={styles.title}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {!isSettled && <NotifyButton />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: undefined, aspectRatio: 375 / 180 },
  title: { marginHorizontal: rem(16), textAlign: 'center' },
});
