import { locales } from './index.native';

// A browser has no such switch.
jest.mock('react-native-web/dist/exports/I18nManager', () => ({ swapLeftAndRightInRTL: () => undefined }));
jest.mock('expo-localization', () => ({
  getLocales: () =>
    ['pt-BR-u-fw-mon-mu-celsius', 'en-GB', 'zh-Hans-CN'].map((languageTag) => ({ languageTag })),
}));

test('a language stays the same, whichever units and first day of the week the user has set', () => {
  expect(locales.getLanguageTags()).toEqual(['pt-BR', 'en-GB', 'zh-Hans-CN']);
});
