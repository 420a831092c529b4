/*
 * Runs the phone's tags and the offer through both matching steps, as the app does.
 */
import { getSuitableLocale, getSupportedLocales } from './utils';

const usual = ['en', 'pt-BR', 'es', 'ja', 'fr', 'de', 'en-GB'];

// In the row with "DE" only es is left on offer, because tags are compared with their case, so
// de-DE ends at the default en.
it.each([
  [['fr-CA', 'en-GB'], usual, 'fr'],
  [['en-GB', 'fr'], usual, 'en-GB'],
  [['en-AU'], usual, 'en-GB'],
  [['en-AU'], ['de', 'en'], 'en'],
  [['en-CA', 'de'], usual, 'en'],
  [['en'], ['de', 'en-GB'], 'en-GB'],
  [['pt'], usual, 'pt-BR'],
  [['it-IT', 'de-CH'], usual, 'de'],
  [['ar-EG', 'ja-JP'], usual, 'ja'],
  [['ar-EG', 'ja-JP'], [...usual, 'ar'], 'ar'],
  [['de-AT'], ['de-DE'], 'de'],
  [['de-DE'], ['es', 'tlh', 'DE'], 'en'],
  [['de'], [], 'en'],
  [[], usual, 'en'],
])('a phone with %j, offered %j, gets %s', (preferred, offered, locale) => {
  expect(getSuitableLocale(preferred, getSupportedLocales(offered))).toBe(locale);
});
