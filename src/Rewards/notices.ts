/** What a user is told whose draw was over before the entry came about. */
export const notices = {
  ended: { id: 'Rewards.notices.ended', defaultMessage: 'This prize draw has ended' },
  endedInDoubt: {
    id: 'Rewards.notices.endedInDoubt',
    defaultMessage: 'Your earlier entry fee may have gone through. Check your balance.',
  },
};
