import type { MessageDescriptor } from 'react-intl';

export const unknownOutcomeMessage = {
  id: 'shared.relayer.UnknownOutcomeError.message',
  defaultMessage:
    'We can’t tell yet whether this transaction went through. Check your balance before you try again.',
} satisfies MessageDescriptor;

/** The relayer has been given a payment, and nobody can say how it ended: it is neither done nor failed. */
export class UnknownOutcomeError extends Error {
  constructor() {
    super(unknownOutcomeMessage.defaultMessage);
    this.name = 'UnknownOutcomeError';
  }
}
