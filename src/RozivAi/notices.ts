/** What a user is told whose question was paid, or may have been, while its answers are not there. */
export const notices = {
  later: {
    id: 'RozivAi.notices.later',
    defaultMessage: 'You needn’t wait: the answers will be in your history.',
  },
  unknown: {
    id: 'RozivAi.notices.unknown',
    defaultMessage:
      'Your payment isn’t confirmed yet. If it goes through, the answers will be in your history.',
  },
  unpaid: {
    id: 'RozivAi.notices.unpaid',
    defaultMessage: 'The payment was not completed, so there may be no answers.',
  },
};
