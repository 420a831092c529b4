/** A text as it stands, or with characters percent-encoded any number of times: links travel inside other links. */
const encodable = (text: string) =>
  [...text].map((character) => `(?:[${character}]|%(?:25)*${character.charCodeAt(0).toString(16)})`).join('');

const [SLASH, QUESTION, AND, EQUALS, HASH] = ['/', '?', '&', '=', '#'].map(encodable);

const SEGMENT = `(?:(?!${SLASH}|${QUESTION}|${AND}|${HASH})[\\s\\S])*`;

/** A value ends at a separator that is encoded no deeper than its own "=": deeper ones are part of it. */
function withoutParameter(text: string, parameter: string): string {
  const start = new RegExp(`(^|${QUESTION}|${AND})${encodable(parameter)}(${EQUALS})`, 'i').exec(text);
  if (!start) return text;
  const [whole, before = '', equals = ''] = start;
  const depth = (equals.length - 1) / 2;
  const encoded = depth === 0 ? '' : `|%(?:25){0,${depth - 1}}(?:26|23)`;
  const rest = text.slice(start.index + whole.length);
  const end = new RegExp(`[&#]${encoded}`).exec(rest);
  const head = text.slice(0, start.index);
  if (!end) return head;

  // The next parameter of the same link takes the place of this one.
  const isFollowed = end[0].length === equals.length && /&|26$/.test(end[0]);
  const tail = isFollowed ? before + rest.slice(end.index + end[0].length) : rest.slice(end.index);
  return withoutParameter(head + tail, parameter);
}

const SIGN_IN_KEY = new RegExp(`(${encodable('login')}${SLASH}+)${SEGMENT}`, 'gi');
const TELEGRAM_LINK = new RegExp(encodable('telegram-connect'), 'i');

/** For a link that is kept to be opened later: it needs its token then, but nobody is to sign in with it. */
export const withoutSignInKey = (text: string): string =>
  withoutParameter(text.replace(SIGN_IN_KEY, '$1'), 'pk');

/**
 * For whatever is tracked, logged or handed to an outside service: a link, or a text that holds links. The key of a
 * sign-in link, the token of a Telegram connection and what a web app asks for go; the rest stays as it is.
 */
export function withoutSecrets(text: string): string {
  // Encoded in it is the address to which the web app wants its user back, with whatever that holds.
  const rest = withoutParameter(withoutSignInKey(text), 'instructions');
  return TELEGRAM_LINK.test(rest) ? withoutParameter(rest, 'token') : rest;
}
