import type { IntlShape, MessageDescriptor } from 'react-intl';
import { isUnknownOutcome, unknownOutcomeMessage } from './nearErrorHelpers';

const messages = {
  error: { id: 'utils.errorHelpers.error', defaultMessage: 'Something went wrong' },
} satisfies Record<string, MessageDescriptor>;

/** What the maker's servers answer to a refused request. */
export interface ServerErrorBody {
  errors: { code?: string; status?: number; title?: string }[];
}

const asRecord = (error: unknown): Record<string, unknown> =>
  typeof error === 'object' && error !== null ? (error as Record<string, unknown>) : {};

const getErrors = (error: unknown): ServerErrorBody['errors'] => {
  const { errors } = asRecord(error);
  return Array.isArray(errors) ? errors : [];
};

/** The display text of any failure, in the server's words where it has some. Never empty. */
export function getErrorMessage(error: unknown, intl?: Pick<IntlShape, 'formatMessage'>): string {
  if (isUnknownOutcome(error)) {
    return intl?.formatMessage(unknownOutcomeMessage) ?? unknownOutcomeMessage.defaultMessage;
  }
  const [serverError] = getErrors(error);
  const { name, message, msg, description } = asRecord(error);
  // The app's own errors say it in the user's language.
  if (intl && typeof description === 'object' && description) return intl.formatMessage(description);
  const texts = [
    serverError?.title,
    msg,
    // A request that was given up says only "Aborted".
    name === 'AbortError' ? undefined : message,
    typeof error === 'string' ? withoutErrorName(error) : undefined,
  ];
  const text = texts.find(
    (candidate): candidate is string =>
      typeof candidate === 'string' && candidate !== '' && !(intl && BARE_STATUS.test(candidate)),
  );
  return text ?? intl?.formatMessage(messages.error) ?? messages.error.defaultMessage;
}

/** What a request says whose refusal has no words. It is for reports, and tells the user nothing. */
const BARE_STATUS = /^Request failed with status code \d+$/;

/** Transport failures arrive as text, as in "AxiosError: Network Error". */
const withoutErrorName = (text: string) => text.replace(/^\w*Error: /, '');
