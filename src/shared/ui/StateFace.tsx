/*
 * Draws the centred icon, title, text and optional button that take the place of missing content.
 * The error variant holds no layout of its own: it fills in default wording and an alert icon,
 * turns its retry callback into a button, and hands all of it to the empty variant. A change to
 * the layout therefore shows in both.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import {
  Button,
  ButtonColor,
  Colors,
  Icon,
  IconFilling,
  IconSize,
  IconType,
  rem,
  TextStyles,
} from 'src/shared/design';

export const messages = {
  errorTitle: { id: 'shared.ui.StateFace.errorTitle', defaultMessage: 'Something went wrong' },
  errorDescription: {
    id: 'shared.ui.StateFace.errorDescription',
    defaultMessage: 'We couldn’t load this. Check your connection and try again.',
  },
  retry: { id: 'shared.ui.StateFace.retry', defaultMessage: 'Try again' },
};

interface Props {
  /**
   * A magnifier by default, or an alert sign on the error face.
   */
  icon?: IconType;
  title: ReactNode;
  /**
   * Tested for truthiness with `!!`, so an empty string or 0 leaves the line out and is not drawn
   * as bare text, which React Native forbids outside a text element.
   */
  description?: ReactNode;
  /** A button that leads on. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Stands in the middle of a list or screen that has nothing to show. */
export const EmptyFace = ({ icon = IconType.SEARCH, title, description, children, style }: Props) => (
  <View style={[styles.face, style]}>
    <View style={styles.halo}>
      <LinearGradient colors={['#8A3BFF', '#43138F']} style={styles.disc}>
        <View style={styles.icon}>
          <Icon type={icon} size={IconSize.BIG} filling={IconFilling.FILLED} />
        </View>
      </LinearGradient>
    </View>
    <TextStyles.TitleS role="heading" style={styles.title}>
      {title}
    </TextStyles.TitleS>
    {!!description && <TextStyles.BodyS style={styles.description}>{description}</TextStyles.BodyS>}
    {!!children && <View style={styles.action}>{children}</View>}
  </View>
);

/**
 * The title becomes optional here because a default stands in for it. Defaults replace only
 * undefined: a null description removes that line.
 */
interface ErrorProps extends Partial<Omit<Props, 'children'>> {
  /**
   * Without it there is no button. It is called without arguments.
   */
  onRetry?: () => unknown;
  /**
   * Shows the button as loading and swallows presses, so a second attempt can't start from here
   * while one is running.
   */
  isRetrying?: boolean;
}

/** Stands in for a list or screen that could not be loaded. */
export const ErrorFace = ({
  icon = IconType.ALERT,
  title = <FormattedMessage {...messages.errorTitle} />,
  description = <FormattedMessage {...messages.errorDescription} />,
  onRetry,
  isRetrying = false,
  ...props
}: ErrorProps) => (
  <EmptyFace {...props} icon={icon} title={title} description={description}>
    {onRetry && (
      <Button color={ButtonColor.SEMIWHITE} loading={isRetrying} onPress={() => isRetrying || onRetry()}>
        <FormattedMessage {...messages.retry} />
      </Button>
    )}
  </EmptyFace>
);

/**
 * The halo's radius is half its side: 72 for the disc and 10 of padding on both sides make 92,
 * hence 46. Change these together, or the ring is no longer round.
 */
const styles = StyleSheet.create({
  face: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: rem(6), padding: rem(32) },
  halo: {
    padding: rem(10),
    marginBottom: rem(14),
    borderRadius: rem(46),
    backgroundColor: 'rgba(122, 44, 255, 0.16)',
    boxShadow: '0 0 48px rgba(122, 44, 255, 0.35)',
  },
  disc: {
    width: rem(72),
    height: rem(72),
    borderRadius: rem(36),
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { transform: [{ scale: 1.4 }] },
  title: { textAlign: 'center' },
  description: { textAlign: 'center', color: Colors.white60 },
  action: { marginTop: rem(14), maxWidth: '100%' },
});
