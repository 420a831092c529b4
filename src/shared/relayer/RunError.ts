import type { MessageDescriptor } from 'react-intl';

const messages = {
  unknown: {
    id: 'shared.relayer.RunError.unknown',
    defaultMessage:
      'We can’t tell yet whether this transaction went through. Check your balance before you try again.',
  },
  busy: {
    id: 'shared.relayer.RunError.busy',
    defaultMessage: 'Another transaction is still under way. Try again when it has ended.',
  },
  feeRisen: {
    id: 'shared.relayer.RunError.feeRisen',
    defaultMessage: 'The fee has changed. Check the total before you swipe again.',
  },
} satisfies Record<string, MessageDescriptor>;

/** Why the app itself ended a run, in words for the user. */
export abstract class RunError extends Error {
  constructor(readonly description: MessageDescriptor & { defaultMessage: string }) {
    super(description.defaultMessage);
  }
}

/** The relayer has been given a payment, and nobody can say how it ended: it is neither done nor failed. */
export class UnknownOutcomeError extends RunError {
  override name = 'UnknownOutcomeError';

  constructor() {
    super(messages.unknown);
  }
}

/** Nothing was paid, as another run had not ended. */
export class BusyError extends RunError {
  override name = 'BusyError';

  constructor() {
    super(messages.busy);
  }
}

/** Nothing was paid, as it has become dearer than what the user has seen. */
export class FeeRisenError extends RunError {
  override name = 'FeeRisenError';

  constructor() {
    super(messages.feeRisen);
  }
}
