import type { MessageDescriptor } from 'react-intl';
import { UNKNOWN_OUTCOME, unknownOutcomeMessage } from 'src/utils/nearErrorHelpers';

const messages = {
  busy: {
    id: 'shared.relayer.RunError.busy',
    defaultMessage: 'Another transaction is still under way. Try again when it has ended.',
  },
  feeChanged: {
    id: 'shared.relayer.RunError.feeChanged',
    defaultMessage: 'The fee has changed. Check the total before you swipe again.',
  },
  amountChanged: {
    id: 'shared.relayer.RunError.amountChanged',
    defaultMessage: 'The amount has changed. Check it before you swipe again.',
  },
  unexpectedQuote: {
    id: 'shared.relayer.RunError.unexpectedQuote',
    defaultMessage: 'What would be signed is not what you see here. Nothing was paid.',
  },
} satisfies Record<string, MessageDescriptor>;

/** Why the app itself ended a run, in words for the user. */
export abstract class RunError extends Error {
  constructor(readonly description: MessageDescriptor & { defaultMessage: string }) {
    super(description.defaultMessage);
  }
}

/** A payment has been sent, and nobody can say how it ended. Features ask `isUnknownOutcome`. */
export class UnknownOutcomeError extends RunError {
  override name = UNKNOWN_OUTCOME;

  constructor() {
    super(unknownOutcomeMessage);
  }
}

/** Nothing was paid, as another run had not ended. */
export class BusyError extends RunError {
  override name = 'BusyError';

  constructor() {
    super(messages.busy);
  }
}

/** Nothing was paid, as it would not have moved the amount that the user has seen. */
export class AmountChangedError extends RunError {
  override name = 'AmountChangedError';

  constructor() {
    super(messages.amountChanged);
  }
}

/** Nothing was paid, as the price is no longer the one that the user has seen. */
export class FeeChangedError extends RunError {
  override name = 'FeeChangedError';

  constructor() {
    super(messages.feeChanged);
  }
}

/** Nothing was paid, as the relayer's quote does something else than the user was told. */
export class UnexpectedQuoteError extends RunError {
  override name = 'UnexpectedQuoteError';

  constructor() {
    super(messages.unexpectedQuote);
  }
}
