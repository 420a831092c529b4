/**
 * Holds the texts for the notification request; the caption's {token} has no value here and is
 * filled in by the block that uses it, on a line of its own.
 */
export const notificationMessages = {
  heading: {
    id: 'Learn.components.Summary.NotificationRequestBlock.notificationMessages.heading',
    defaultMessage: 'Notify me',
  },
  caption: {
    id: 'Learn.components.Summary.NotificationRequestBlock.notificationMessages.caption',
    defaultMessage: 'Find out when you get sent\n{token}',
  },
  action: {
    id: 'Learn.components.Summary.NotificationRequestBlock.notificationMessages.action',
    defaultMessage: 'Turn on',
  },
  thanks: {
    id: 'Learn.components.Summary.NotificationRequestBlock.notificationMessages.thanks',
    defaultMessage: 'Notifications are now turned on!',
  },
};
