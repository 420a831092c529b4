/**
 * Texts that offer to turn notifications on and then confirm it. Translations are looked up by id,
 * so an id that changes here without them leaves the user with the default English.
 */
export const messages = {
  heading: {
    id: 'RewardsV2.components.TransactionInProgress.NotificationRequestBlock.messages.heading',
    defaultMessage: 'Notify me',
  },
  caption: {
    id: 'RewardsV2.components.TransactionInProgress.NotificationRequestBlock.messages.caption',
    defaultMessage: 'Find out when your order is processed',
  },
  action: {
    id: 'RewardsV2.components.TransactionInProgress.NotificationRequestBlock.messages.action',
    defaultMessage: 'Turn on',
  },
  thanks: {
    id: 'RewardsV2.components.TransactionInProgress.NotificationRequestBlock.messages.thanks',
    defaultMessage: 'Notifications are now turned on!',
  },
};
