import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { Button, ButtonColor, rem, TextStyles } from 'src/shared/design';
import { LinkChunk } from 'src/shared/ui/LinkChunk';
import { errorMessageValues } from 'src/utils/nearErrorHelpers';
import { body } from './body';

const messages = {
  retry: { id: 'Nft.components.Battle.CurrencyExchange.Error.retry', defaultMessage: 'Retry' },
};

interface Props {
  title?: MessageDescriptor;
  message?: MessageDescriptor;
  onRetry?: () => void;
  onMessagePress?: () => void;
}

export const Error = ({ title, message, onRetry, onMessagePress }: Props) => (
  <View style={body.block}>
    <Animation source={lazyAnimations.exchangeError} autoPlay loop style={styles.animation} />
    {title && (
      <TextStyles.TitleS role="heading" style={body.text}>
        <FormattedMessage {...title} />
      </TextStyles.TitleS>
    )}
    {message && (
      <TextStyles.BodyM onPress={onMessagePress} style={body.text}>
        <FormattedMessage {...message} values={{ ...errorMessageValues, Link: LinkChunk }} />
      </TextStyles.BodyM>
    )}
    {onRetry && (
      <Button color={ButtonColor.WHITE} onPress={onRetry} style={body.button}>
        <FormattedMessage {...messages.retry} />
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  animation: { width: rem(134), height: rem(115), marginBottom: rem(24) },
});
