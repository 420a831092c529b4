import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { act, render, screen } from '@testing-library/react';
import { format } from 'date-fns';
import { useIntl, type IntlShape } from 'react-intl';
import { Provider } from 'react-redux';
import type { FeatureMap } from 'src/shared/api/appApi';
import { ErrorReporter } from 'src/shared/errorReporter';
import type { StringsState } from 'src/shared/store/settings';
import { IntlProvider } from './IntlProvider';

jest.mock('platform/locales', () => ({
  locales: { getLanguageTags: () => ['fr-CA', 'ja', 'de-DE'], isRTL: () => false, noteLanguage: jest.fn() },
}));
jest.mock('../../translations/fr.json', () => ({ hello: 'Bonjour {name}' }));
jest.mock('../../translations/de.json', () => ({ hello: 'Hallo {name}' }));
jest.mock('./locales/ja', () => {
  throw new Error('No network');
});

const report = jest.spyOn(ErrorReporter, 'reportException').mockImplementation(() => undefined);
jest.spyOn(console, 'debug').mockImplementation(() => undefined);
let intl: IntlShape;

function Texts() {
  intl = useIntl();
  const hello = intl.formatMessage({ id: 'hello', defaultMessage: 'Hello {name}' }, { name: 'Maya' });
  const bye = intl.formatMessage({ id: 'bye', defaultMessage: 'Bye' });
  return <p role="note">{[hello, bye, format(new Date(2025, 2, 1), 'MMMM')].join(', ')}</p>;
}

/** Resolves with what gives the app another configuration and text mode, or takes it away as a log-out does. */
async function start() {
  report.mockClear();
  const store = configureStore({
    reducer: (state, { features = {}, stringsState = null, type }: UnknownAction) => ({
      config: { features, isSuccess: type === 'fetched' },
      settings: { stringsState },
    }),
  });
  await act(async () => {
    render(
      <Provider store={store}>
        <IntlProvider>
          <Texts />
        </IntlProvider>
      </Provider>,
    );
  });
  return (features?: FeatureMap, stringsState?: StringsState) =>
    act(async () => void store.dispatch({ type: features ? 'fetched' : 'reset', features, stringsState }));
}

const shown = () => screen.getByRole('note').textContent;

it('follows the list on offer with texts and dates, without building the screens anew', async () => {
  const receive = await start();
  const note = screen.getByRole('note');
  expect(shown()).toBe('Bonjour Maya, Bye, mars');
  await receive({ feature_supported_locales: ['de'] });
  expect(shown()).toBe('Hallo Maya, Bye, März');
  await receive({ feature_supported_locales: [] });
  expect(shown()).toBe('Hello Maya, Bye, March');
  await receive({ feature_supported_locales: 'de' });
  expect(shown()).toBe('Bonjour Maya, Bye, mars');
  expect(screen.getByRole('note')).toBe(note);
  expect(report).not.toHaveBeenCalled();

  await receive({ feature_supported_locales: ['ja'] });
  expect(shown()).toBe('Hello Maya, Bye, March');
  expect(report).toHaveBeenCalledWith(new Error('No network'));
});

it('keeps the language after a log-out until the configuration is read again', async () => {
  const receive = await start();
  await receive({ feature_supported_locales: ['de'] });
  await receive();
  expect(shown()).toBe('Hallo Maya, Bye, März');
  await receive({});
  expect(shown()).toBe('Bonjour Maya, Bye, mars');
});

it('lays the texts of the server over the catalogue, and keeps its formatter while they stay', async () => {
  const receive = await start();
  await receive({ string_hello: 'Salut {name}', string_bye: 7 });
  expect(shown()).toBe('Salut Maya, Bye, mars');
  const before = intl;
  await receive({ string_hello: 'Salut {name}', feature_jars: true });
  expect(intl).toBe(before);

  await receive({}, 'showKeys');
  expect(shown()).toBe('hello, Bye, mars');
  await receive({ string_bye: 'Ciao' }, 'doubleLenght');
  expect(shown()).toBe('Bonjour Maya Bonjour Maya, Ciao Ciao, mars');
  await receive({});
  expect(shown()).toBe('Bonjour Maya, Bye, mars');
});

it.each(['Salut {name', 'Salut {nom}', '<Bold>Salut</Bold>'])(
  'shows the default for "%s" and reports it',
  async (text) => {
    const receive = await start();
    await receive({ string_hello: text });
    expect(shown()).toBe('Hello Maya, Bye, mars');
    expect(report).toHaveBeenCalledWith(expect.objectContaining({ code: 'FORMAT_ERROR' }));
  },
);
