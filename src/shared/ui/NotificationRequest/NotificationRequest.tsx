/*
 * Shows a card that asks for permission to send notifications, with all its wording supplied by
 * the caller. The store decides whether the card is there at all: it holds no state itself and
 * vanishes once the selectors report a settled answer. A press anywhere on it dispatches the
 * request, which carries along a callback that shows the thanks as a toast.
 */
import type { ComponentProps } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, ButtonSize, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { requestUserPermission, selectEnabled, selectRequested } from 'src/shared/store/notifications';
import { general } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { NotificationIcon } from './NotificationIcon';

/**
 * Keeps a descriptor together with the values for its placeholders, so that one object can be
 * spread into `FormattedMessage`.
 */
type Message = MessageDescriptor & Pick<ComponentProps<typeof FormattedMessage>, 'values'>;

interface Props {
  messages: Record<'heading' | 'caption' | 'action' | 'thanks', Message>;
  style?: StyleProp<ViewStyle>;
}

/** Offers to turn on notifications, until they are on or the user has been asked once. */
export function NotificationRequest({ messages, style }: Props) {
  const { formatMessage } = useIntl();
  const toast = useToast();
  const dispatch = useAppDispatch();
  // Either one is enough: a user who was asked and refused has `selectRequested` true and
  // `selectEnabled` false, and isn't shown the card again.
  const isSettled = useAppSelector((state) => selectEnabled(state) || selectRequested(state));
  if (isSettled) return null;

  // The text is formatted only when the callback runs, as a toast takes a finished string here and
  // not an element.
  const thank = () => toast.show(ToastFabric.success(formatMessage(messages.thanks)));
  // Shared by the card and its button. The inner touchable takes a touch on the button, so one tap
  // makes one request. `void` drops what the dispatch returns, since nothing here waits for it.
  const request = () => void dispatch(requestUserPermission(thank));

  return (
    <TouchableOpacity
      // Keyboards and screen readers use the button within.
      accessible={false}
      focusable={false}
      activeOpacity={0.8}
      onPress={request}
      style={[styles.card, style]}
      testID={general.notificationWrapper}
    >
      <LinearGradient
        colors={['#4A1470', '#22104F']}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.ground}
      />
      <View>
        <NotificationIcon />
      </View>
      <View style={styles.texts}>
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.heading} />
        </TextStyles.CalloutL>
        <TextStyles.Footnote style={styles.caption}>
          <FormattedMessage {...messages.caption} />
        </TextStyles.Footnote>
      </View>
      <Button color={ButtonColor.SEMIWHITE} size={ButtonSize.SMALL} onPress={request}>
        <FormattedMessage {...messages.action} />
      </Button>
    </TouchableOpacity>
  );
}

/**
 * The card doesn't clip its contents, so the ground repeats its corner radius; change both
 * together, or the gradient's corners will no longer match the card's. The ground is positioned
 * absolutely and so takes no part in the row or its gaps.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(16),
    borderRadius: rem(16),
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.25)',
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: rem(16), borderWidth: 1, borderColor: Colors.white5 },
  texts: { flex: 1 },
  caption: { color: Colors.white80 },
});
