/*
 * Keeps the text and the country of a phone field in step. Each change is first judged as typed or
 * pasted against the current text. A pasted international number may bring its own country; all
 * else is put behind the current prefix and formatted again.
 */
import {
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
  type CountryCode,
} from 'libphonenumber-js';
import { useMemo, useState } from 'react';
import { locales } from 'platform/locales';
import { useAccount } from 'src/shared/hooks/useAccount';

const getPrefix = (country: CountryCode) => `+${getCountryCallingCode(country)} `;

/**
 * Text that can't be parsed, such as a bare "+49 ", comes back unchanged.
 */
const format = (text: string, country: CountryCode) =>
  parsePhoneNumberFromString(text, country)?.formatInternational() || text;

/**
 * The number's own country goes first, then the account's, then the device's region. Building the
 * whole array before searching it keeps the hook call unconditional.
 */
function usePhoneNumberCountryCode(phoneNumber = ''): CountryCode {
  const candidates = [
    parsePhoneNumberFromString(phoneNumber)?.country,
    useAccount()?.ravovozod_user?.country_code?.toUpperCase(),
    locales.getRegion(),
  ];
  return (
    candidates.find((code): code is CountryCode => code !== undefined && isSupportedCountry(code)) ?? 'US'
  );
}

/** Whether `text` is `before` with one more character, or without one part of it. All else was pasted. */
function isTyped(before: string, text: string) {
  const [shorter, longer] = text.length > before.length ? [before, text] : [text, before];
  let kept = 0;
  // From "+49 1511 2345678" to "+459 1511 2345678", two characters match, and the longer text ends
  // with the remaining "9 1511 2345678": typed.
  while (kept < shorter.length && shorter[kept] === longer[kept]) kept++;
  return text.length <= before.length + 1 && longer.endsWith(shorter.slice(kept));
}

/** A number with its calling code, wherever in the field it was pasted. */
const parseInternational = (text: string) => parsePhoneNumberFromString(text.replace(/^.*(?=\+)/s, ''));

/** The text of a phone field. It begins with the calling code of its country, which typing can't change. */
export function usePhoneNumberInputHandler(defaultPhoneNumber?: string) {
  // Only the first render's result counts; a later change of account leaves the country alone.
  const [countryCode, setCountryCode] = useState(usePhoneNumberCountryCode(defaultPhoneNumber));
  const prefix = getPrefix(countryCode);
  const [phoneNumberValue, setValue] = useState(() => format(defaultPhoneNumber || prefix, countryCode));
  const parsedPhoneNumber = useMemo(
    () => parsePhoneNumberFromString(phoneNumberValue, countryCode),
    [phoneNumberValue, countryCode],
  );

  const onPhoneNumberValueChange = (text: string) => {
    const wasTyped = isTyped(phoneNumberValue, text);
    const international = wasTyped ? undefined : parseInternational(text);
    if (international?.country) {
      setCountryCode(international.country);
      setValue(international.formatInternational());
    } else {
      // Typed text loses as many characters as the prefix has, even if the edit damaged it.
      const hasPrefix = wasTyped || text.startsWith(prefix);
      setValue(format(prefix + (hasPrefix ? text.slice(prefix.length) : text), countryCode));
    }
  };

  return {
    countryCode,
    phoneNumberValue,
    parsedPhoneNumber,
    onPhoneNumberValueChange,
    changeCountryCode(code: CountryCode) {
      // Choosing the same country again keeps the number; another country discards it.
      if (code === countryCode) return;
      setCountryCode(code);
      setValue(getPrefix(code));
    },
    clearPhoneNumber: () => setValue(prefix),
  };
}
