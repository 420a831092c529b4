/*
 * Checks which advertising source is kept over several texts, and that sign-in keys are cut from a
 * link before it is saved.
 */
import { engagement } from 'platform/analyticsServices';
import { createWalletStore } from 'src/testing/createWalletStore';
import { applyAttribution } from './applyAttribution';

it('keeps the first source until a text knows the user', () => {
  const { dispatch } = createWalletStore({});
  const told = jest.spyOn(engagement, 'setUserAttribute');
  // The second source loses to the saved "ad". The third comes with a Telegram id and replaces it,
  // and the empty text still reports the saved "game".
  const sources = ['utm_source=ad', 'utm_source=mail', 'telegram_id=7&utm_source=game', ''].map((text) => {
    applyAttribution(encodeURIComponent(text), dispatch);
    return told.mock.lastCall;
  });
  expect(sources).toEqual(['ad', 'ad', 'game', 'game'].map((source) => ['utm_source', source]));
});

it.each([
  ['roziv://login/ed25519:SECRET?from=ad', 'roziv://login/?from=ad'],
  ['roziv://telegram-connect?token=abc&pk=SECRET', 'roziv://telegram-connect?token=abc'],
])('saves the link %s as %s', (link, saved) => {
  const store = createWalletStore({});
  // The link is encoded on its own first, so its `&` and `=` survive the split into pairs.
  applyAttribution(
    encodeURIComponent(`vazExternalId=9&initial_link=${encodeURIComponent(link)}`),
    store.dispatch,
  );
  expect(store.getState()).toMatchObject({
    settings: { clipboardLink: saved },
    account: { externalVazId: '9' },
  });
});
