import type { MessageDescriptor } from 'react-intl';

const messages = {
  message: {
    id: 'shared.relayer.UnknownOutcomeError.message',
    defaultMessage:
      'We can’t tell yet whether this transaction went through. Check your balance before you try again.',
  },
} satisfies Record<string, MessageDescriptor>;

export const unknownOutcomeMessage = messages.message;

/** The relayer has been given a payment, and nobody can say how it ended: it is neither done nor failed. */
export class UnknownOutcomeError extends Error {
  constructor() {
    super(unknownOutcomeMessage.defaultMessage);
    this.name = 'UnknownOutcomeError';
  }
}
