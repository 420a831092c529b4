/*
 * Renders one view for each stage of a registration: a spinner while it runs, an animated tick on
 * success, and on failure either an offer of NEAR or a retry. The state is checked first and the
 * low balance just after a failure. Everything is driven by props, and the buttons hand control
 * back through the three callbacks. A small helper draws the title and optional subtitle that the
 * stages share.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import hand from 'assets/images/send/hand.webp';
import { lazyAnimations } from 'assets/lottie/lazyAnimations';
import { mirrored } from 'libs/design-kit/mirrored';
import { Animation } from 'platform/animation';
import {
  Button,
  ButtonColor,
  ButtonType,
  Colors,
  Icon,
  IconSize,
  IconType,
  TextStyles,
  rem,
} from 'src/shared/design';
import { ErrorIcon } from 'src/shared/ui/ErrorIcon';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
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
  /**
   * Decides the view before anything else does; the balance flag has no effect in the other
   * states.
   */
  state: RegistrationState;
  /** The user has too little NEAR to register. */
  isLower: boolean;
  /**
   * Called by the retry button. It is expected to move the state on, since nothing here changes
   * the view by itself.
   */
  register: () => void;
  /**
   * Offered on success alone. The failure views leave through onCancel instead.
   */
  close: () => void;
  /** Leaves the trade. */
  onCancel: () => void;
}

/** How far the registration for trading has come. */
export function RegistrationContent({ state, isLower, register, close, onCancel }: RegistrationProps) {
  // There is no button in this stage, so the content offers no way to stop a registration under
  // way.
  if (state === RegistrationState.REGISTERING) {
    return (
      <View style={styles.content}>
        <Loading />
        <Texts title={messages.loadingTitle} subtitle={messages.loadingSubtitle} />
      </View>
    );
  }
  if (state === RegistrationState.SUCCESS) {
    // The tick is 460 units high in a box of 200 and starts 140 above it, so its centre lies at
    // 90, close to the middle of the box. Being absolute it takes no room, and its rings run on
    // behind the texts below.
    return (
      <View style={styles.content}>
        <View style={styles.celebration}>
          <Animation source={lazyAnimations.successTick} autoPlay style={styles.tick} />
        </View>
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
  // Any state not handled above gets a blank of 200 units, so the container keeps some height
  // instead of collapsing. This line also means that everything below deals with a failure.
  if (state !== RegistrationState.ERROR) return <View style={styles.empty} />;
  // Must come before the general failure: trying again with too little NEAR would not help, so
  // this view offers a top-up and no retry.
  if (isLower) return <LowNearContent onCancel={onCancel} />;
  // The error sign is laid over the hand. The box is 114 units high, 40 of padding plus 74 of
  // picture, and the sign, 70 high and 45 from the bottom, reaches its top edge. Changing one of
  // these sizes shifts the two against each other.
  return (
    <View style={styles.content}>
      <View aria-hidden style={styles.failure}>
        <FastImage source={hand} style={[styles.hand, mirrored as object]} />
        <ErrorIcon style={styles.error} />
      </View>
      <Texts title={messages.errorTitle} />
      <Button
        icon={<Icon type={IconType.REFRESH} size={IconSize.BIG} />}
        onPress={register}
        style={styles.button}
      >
        <FormattedMessage {...messages.action} />
      </Button>
      <Button type={ButtonType.TERTIARY} onPress={onCancel} style={styles.button}>
        <FormattedMessage {...messages.cancelAction} />
      </Button>
    </View>
  );
}

/**
 * Without a subtitle the second text is left out altogether, so no empty line or gap remains. The
 * failure view uses it that way.
 */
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

/**
 * The content column centres its children, which is why buttons, tick box and failure box stretch
 * themselves.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rem(12) },
  texts: { gap: rem(6), marginBottom: rem(20) },
  text: { textAlign: 'center' },
  subtitle: { color: Colors.white80 },
  celebration: { alignSelf: 'stretch', alignItems: 'center', height: rem(200) },
  // The rings around the tick are wide and faint.
  tick: { position: 'absolute', top: rem(-140), width: rem(460), height: rem(460) },
  failure: { alignSelf: 'stretch', alignItems: 'center', paddingTop: rem(40) },
  hand: { width: rem(109), height: rem(74) },
  error: { position: 'absolute', end: rem(145), bottom: rem(45), width: rem(70), height: rem(70) },
  button: { alignSelf: 'stretch' },
  empty: { height: rem(200) },
});
