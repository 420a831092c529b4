import english from 'i18n-iso-countries/langs/en.json';

/** By ISO 3166-1 code. Of several names the first is the official one. */
const names: Record<string, string | string[] | undefined> = english.countries;

export const getCountryName = (code: string): string | undefined => [names[code.toUpperCase()]].flat()[0];
