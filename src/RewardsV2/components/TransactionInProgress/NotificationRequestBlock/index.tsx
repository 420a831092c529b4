/*
 * Shows the shared notification request with this block's own texts.
 */
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { messages } from './messages';

export const NotificationRequestBlock = () => <NotificationRequest messages={messages} />;
