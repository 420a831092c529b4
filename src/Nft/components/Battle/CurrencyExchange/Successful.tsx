import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonType, TextStyles } from 'src/shared/design';
import { body } from './body';

const messages = {
  title: { id: 'Nft.components.Battle.CurrencyExchange.Successful.title', defaultMessage: 'Request sent!' },
  subtitle: {
    id: 'Nft.components.Battle.CurrencyExchange.Successful.subtitle',
    defaultMessage: 'We’ll let you know once the transaction has been completed.',
  },
  close: { id: 'Nft.components.Battle.CurrencyExchange.Successful.close', defaultMessage: 'Close' },
};

export const Successful = ({ onClosePress }: { onClosePress: () => void }) => (
  <View style={[body.block, styles.bottom]}>
    <TextStyles.TitleL role="heading" style={body.text}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <TextStyles.BodyM style={body.faint}>
      <FormattedMessage {...messages.subtitle} />
    </TextStyles.BodyM>
    <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={onClosePress} style={body.button}>
      <FormattedMessage {...messages.close} />
    </Button>
  </View>
);

const styles = StyleSheet.create({ bottom: { justifyContent: 'flex-end' } });
