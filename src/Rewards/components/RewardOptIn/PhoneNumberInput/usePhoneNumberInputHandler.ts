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

const format = (text: string, country: CountryCode) =>
  parsePhoneNumberFromString(text, country)?.formatInternational() || text;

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

/** Whether `text` is `before` without one part of it. */
function isDeletion(before: string, text: string) {
  let kept = 0;
  while (kept < text.length && text[kept] === before[kept]) kept++;
  return text.length < before.length && before.endsWith(text.slice(kept));
}

/** A number with its calling code, wherever in the field it was pasted. */
const parseInternational = (text: string) => parsePhoneNumberFromString(text.replace(/^.*(?=\+)/s, ''));

/** The text of a phone field. It begins with the calling code of its country, which can't be deleted. */
export function usePhoneNumberInputHandler(defaultPhoneNumber?: string) {
  const [countryCode, setCountryCode] = useState(usePhoneNumberCountryCode(defaultPhoneNumber));
  const prefix = getPrefix(countryCode);
  const [phoneNumberValue, setValue] = useState(() => format(defaultPhoneNumber || prefix, countryCode));
  const parsedPhoneNumber = useMemo(
    () => parsePhoneNumberFromString(phoneNumberValue, countryCode),
    [phoneNumberValue, countryCode],
  );

  const onPhoneNumberValueChange = (text: string) => {
    const hasDeleted = isDeletion(phoneNumberValue, text);
    const international = hasDeleted ? undefined : parseInternational(text);
    if (international?.country) {
      setCountryCode(international.country);
      setValue(international.formatInternational());
    } else {
      const hasPrefix = hasDeleted || text.startsWith(prefix);
      setValue(format(prefix + (hasPrefix ? text.slice(prefix.length) : text), countryCode));
    }
  };

  return {
    countryCode,
    phoneNumberValue,
    parsedPhoneNumber,
    onPhoneNumberValueChange,
    changeCountryCode(code: CountryCode) {
      if (code === countryCode) return;
      setCountryCode(code);
      setValue(getPrefix(code));
    },
    clearPhoneNumber: () => setValue(prefix),
  };
}
