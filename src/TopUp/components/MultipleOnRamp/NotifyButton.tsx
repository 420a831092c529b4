import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { requestUserPermission } from 'src/shared/store/notifications';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { NotificationIcon } from 'src/shared/ui/NotificationRequest/NotificationIcon';

const messages = {
  caption: { id: 'TopUp.components.MultipleOnRamp.NotifyButton.caption', defaultMessage: 'Notify me' },
  toast: {
    id: 'TopUp.components.MultipleOnRamp.NotifyButton.toast',
    defaultMessage: 'Notifications are now turned on!',
  },
};

export function NotifyButton() {
  const { formatMessage } = useIntl();
  const { goBack } = useAppNavigation();
  const toast = useToast();
  const dispatch = useAppDispatch();

  const onGranted = () => {
    toast.show(ToastFabric.success(formatMessage(messages.toast)));
    goBack();
  };

  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.8}
      onPress={() => void dispatch(requestUserPermission(onGranted))}
      style={styles.button}
    >
      <LinearGradient colors={['rgba(255, 255, 255, 0.16)', Colors.white5]} style={styles.face}>
        <NotificationIcon size={[18, 18]} viewBox="0 0 24 24" dotColor={Colors.white} />
        <TextStyles.CalloutL>
          <FormattedMessage {...messages.caption} />
        </TextStyles.CalloutL>
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: rem(24) },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: 44,
    paddingHorizontal: rem(16),
    borderRadius: rem(12),
  },
});
