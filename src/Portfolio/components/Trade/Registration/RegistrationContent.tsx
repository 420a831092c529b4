import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { Animation } from 'platform/animation';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { RegistrationState } from '../../../hooks/Trade/useRegisterOrderlyAccount';
import { LowNearContent } from './LowNearContent';

const messages = {
  loadingTitle: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.loadingTitle',
    defaultMessage: 'Enabling Trade Feature',
  },
  loadingSubtitle: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.loadingSubtitle',
    defaultMessage: 'It can take a few seconds',
  },
  successTitle: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.successTitle',
    defaultMessage: 'Trade enabled',
  },
  successSubtitle: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.successSubtitle',
    defaultMessage: 'Swipe again to confirm trade',
  },
  closeAction: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.closeAction',
    defaultMessage: 'Close',
  },
  errorTitle: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.errorTitle',
    defaultMessage: 'Trade was not enabled',
  },
  action: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.action',
    defaultMessage: 'Try again',
  },
  cancelAction: {
    id: 'Portfolio.components.Trade.Registration.RegistrationContent.cancelAction',
    defaultMessage: 'Cancel',
  },
};

export interface RegistrationProps {
  state: RegistrationState;
  /** Too little NEAR to register. */
  isLower: boolean;
  register: () => void;
  close: () => void;
  /** Leaves the trade. */
  onCancel: () => void;
}

/** How far the registration for trading has come. */
export function RegistrationContent({ state, isLower, register, close, onCancel }: RegistrationProps) {
  if (state === RegistrationState.REGISTERING) {
    return (
      <View style={styles.content}>
        <Loading />
        <Texts title={messages.loadingTitle} subtitle={messages.loadingSubtitle} />
      </View>
    );
  }
  if (state === RegistrationState.SUCCESS) {
    return (
      <View style={styles.content}>
        <Animation source={lazyAnimations.successTick} autoPlay style={styles.tick} />
        <Texts title={messages.successTitle} subtitle={messages.successSubtitle} />
        <Button
          type={ButtonType.SECONDARY}
          color={ButtonColor.SEMIWHITE}
          onPress={close}
          style={styles.button}
        >
          <FormattedMessage {...messages.closeAction} />
        </Button>
      </View>
    );
  }
  if (state !== RegistrationState.ERROR) return <View style={styles.empty} />;
  if (isLower) return <LowNearContent onCancel={onCancel} />;
  return (
    <View style={styles.content}>
      <ErrorIcon style={styles.error} />
      <Texts title={messages.errorTitle} />
      <Button color={ButtonColor.COLOURED} onPress={register} style={styles.button}>
        <FormattedMessage {...messages.action} />
      </Button>
      <Button type={ButtonType.TERTIARY} onPress={onCancel} style={styles.button}>
        <FormattedMessage {...messages.cancelAction} />
      </Button>
    </View>
  );
}

const Texts = ({ title, subtitle }: { title: MessageDescriptor; subtitle?: MessageDescriptor }) => (
  <View style={styles.texts}>
    <TextStyles.TitleM role="heading" style={styles.text}>
      <FormattedMessage {...title} />
    </TextStyles.TitleM>
    {subtitle && (
      <TextStyles.BodyS style={[styles.text, styles.subtitle]}>
        <FormattedMessage {...subtitle} />
      </TextStyles.BodyS>
    )}
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rem(12) },
  texts: { gap: rem(6), marginBottom: rem(20) },
  text: { textAlign: 'center' },
  subtitle: { color: Colors.white80 },
  tick: { width: rem(160), height: rem(160) },
  error: { width: rem(90), height: rem(88) },
  button: { alignSelf: 'stretch' },
  empty: { height: rem(200) },
});
