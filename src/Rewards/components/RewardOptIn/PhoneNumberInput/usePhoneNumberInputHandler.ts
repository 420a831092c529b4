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

/** The text of a phone field. It begins with the calling code of its country, which typing can't change. */
export function usePhoneNumberInputHandler(defaultPhoneNumber?: string) {
  const [countryCode, setCountryCode] = useState(usePhoneNumberCountryCode(defaultPhoneNumber));
  const prefix = getPrefix(countryCode);
  const [phoneNumberValue, setValue] = useState(() => format(defaultPhoneNumber || prefix, countryCode));
  const parsedPhoneNumber = useMemo(
    () => parsePhoneNumberFromString(phoneNumberValue, countryCode),
    [phoneNumberValue, countryCode],
  );

  return {
    countryCode,
    phoneNumberValue,
    parsedPhoneNumber,
    onPhoneNumberValueChange: (text: string) =>
      setValue(format(prefix + text.slice(prefix.length), countryCode)),
    changeCountryCode(code: CountryCode) {
      if (code === countryCode) return;
      setCountryCode(code);
      setValue(getPrefix(code));
    },
    clearPhoneNumber: () => setValue(prefix),
  };
}
