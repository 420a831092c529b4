/**
 * Holds the texts that the success screen hands to its notification request: the offer, the button
 * and the thanks. Translations are found by id, so keep the ids stable.
 */
export const notificationMessages = {
  heading: { id: 'Portfolio.screens.Send.Success.notificationMessages.heading', defaultMessage: 'Notify me' },
  caption: {
    id: 'Portfolio.screens.Send.Success.notificationMessages.caption',
    defaultMessage: 'Find out when you get sent $ROZIV',
  },
  action: { id: 'Portfolio.screens.Send.Success.notificationMessages.action', defaultMessage: 'Turn on' },
  thanks: {
    id: 'Portfolio.screens.Send.Success.notificationMessages.thanks',
    defaultMessage: 'Thanks! We’ll let you know when your $ROZIV arrives.',
  },
};
