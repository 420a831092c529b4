/*
 * Fills the token's name into the caption of the shared request messages.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { notificationMessages } from './notificationMessages';

interface Props {
  /** The name of the token that the user waits for. */
  token?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The spreads copy the messages, so the shared object stays unchanged. Without a token the
 * caption's second line is empty.
 */
export const NotificationRequestBlock = ({ token = '', style }: Props) => (
  <NotificationRequest
    messages={{
      ...notificationMessages,
      caption: { ...notificationMessages.caption, values: { token: token.toUpperCase() } },
    }}
    style={style}
  />
);
