import { useIntl } from 'react-intl';
import { BN } from 'src/utils/decimal';
import { withDecimalSign } from 'src/utils/getDecimalSign';

const messages = {
  price: { id: 'Portfolio.hooks.useFormattedPrice.price', defaultMessage: '{currency} {value}' },
};

const getMostPlaces = (value: number) => (value >= 10 ? 2 : value >= 1 ? 4 : 6);

const getNeededPlaces = (value: number) =>
  new BN(value).decimalPlaces(getMostPlaces(value)).decimalPlaces() ?? 0;

/** All values with the same number of decimals: as many as the finest of them needs. */
export function toCommonDecimals(values: number[]): string[] {
  const places = Math.max(0, ...values.map(getNeededPlaces));
  // Rounded first, or next to nothing would read "-0.00".
  return values.map((value) => new BN(value).decimalPlaces(places).toFixed(places));
}

export function useFormattedPrice(currency: string, ...values: number[]): string[] {
  const intl = useIntl();
  return toCommonDecimals(values).map((value) =>
    intl.formatMessage(messages.price, { currency, value: withDecimalSign(intl, value) }),
  );
}
