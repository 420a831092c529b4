/** What one dollar costs. The on-ramp takes these currencies. */
export const dollarIn: Record<string, number> = {
  USD: 1,
  EUR: 0.92,
  GBP: 0.79,
  BRL: 5.4,
  JPY: 151,
  CAD: 1.37,
  AUD: 1.52,
  CHF: 0.88,
  INR: 83.9,
  MXN: 18.6,
  SAR: 3.75,
  AED: 3.67,
};

/**
 * Currencies that are listed but have no rate.
 */
const others =
  'ARS BDT BGN CLP CNY COP CZK DKK EGP GEL HKD HUF IDR ILS ISK KES KRW KZT MAD MYR NGN NOK NZD PEN PHP PKR PLN RON RSD SEK SGD THB TRY TWD UAH UYU VND ZAR';

/**
 * Nothing here drops duplicates, so a code belongs in only one of the two lists.
 */
export const currencyCodes = [...Object.keys(dollarIn), ...others.split(' ')].sort();
