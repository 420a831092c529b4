/*
 * Checks that secrets leave a link while the characters around them stay exactly as they were.
 * Each pair is tried bare and wrapped in other links, with the same wrapping on both sides.
 */
import { withoutSecrets, withoutSignInKey } from './withoutSecrets';

const KEY = 'ed25519:3D4YudUahN1nawWogh8pAKSj92sUNMdbZGjn7kERKzYo';
const encode = encodeURIComponent;

/**
 * The last pair guards against removing too much: a token outside a Telegram link stays, and apk
 * is not taken for pk.
 */
const LINKS: [link: string, tracked: string][] = [
  [`roziv://login/${KEY}`, 'roziv://login/'],
  [`https://roziv.example/login/${KEY}?from=mail#top`, 'https://roziv.example/login/?from=mail#top'],
  [`roziv://login?pk=${KEY}`, 'roziv://login'],
  [`roziv://login?pk=${encode(KEY)}&from=mail`, 'roziv://login?from=mail'],
  [`roziv://login?from=mail&pk=${KEY}&pk=${KEY}#top`, 'roziv://login?from=mail#top'],
  ['roziv://telegram-connect?token=abc123&redirect_url=tg', 'roziv://telegram-connect?redirect_url=tg'],
  ['roziv://one-click-connect/transaction/?instructions=e30%3D', 'roziv://one-click-connect/transaction/'],
  ['roziv://send?token=NEAR&apk=1', 'roziv://send?token=NEAR&apk=1'],
];

// The referrer encodes its link twice, so an equals sign inside arrives as %253D and has to be
// recognised at that depth.
describe.each<[string, (link: string) => string]>([
  ['by itself', (link) => link],
  ['inside another link', (link) => `https://go.example/?continueUrl=${encode(link)}&lang=en`],
  ['inside a referrer', (link) => encode(`vazUserId=7&initial_link=${encode(link)}&utm_source=ad`)],
])('a link %s', (_where, wrap) => {
  test.each(LINKS)('%s is tracked as %s', (link, tracked) => {
    expect(withoutSecrets(wrap(link))).toBe(wrap(tracked));
  });
});

test('a link that is kept for later loses the key and keeps the token', () => {
  expect(withoutSignInKey(`roziv://telegram-connect?token=abc&pk=${KEY}`)).toBe(
    'roziv://telegram-connect?token=abc',
  );
});
