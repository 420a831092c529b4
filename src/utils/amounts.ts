import { BN, cut, toWireAmount, type DecimalValue } from './decimal';

/** One amount in both forms: `roziv` in base units, `human` in whole tokens. */
export interface RozivAmount {
  roziv: string;
  human: string;
}

const ROZIV_DECIMALS = 18;
/** They never change. */
export const KNOWN_DECIMALS: Record<string, number | undefined> = { ROZIV: ROZIV_DECIMALS, NEAR: 24 };

export const ZeroAmount: RozivAmount = { roziv: '0', human: '0' };

/** Balances that were never read may be stored as an empty text. */
const read = (value: DecimalValue) => new BN(value === '' ? 0 : value);

export const getHumanAmount = (amount: DecimalValue, decimals = ROZIV_DECIMALS): BN =>
  read(amount).shiftedBy(-decimals);

export const getTokenAmount = (amount: DecimalValue, decimals = ROZIV_DECIMALS): BN =>
  read(amount).shiftedBy(decimals);

export const getRozivAmount = (amount: DecimalValue): BN => getTokenAmount(amount, ROZIV_DECIMALS);

/**
 * The base units to send for an amount that the user typed. A guess at the token's decimals may do for showing
 * an amount; here it would move a wrong one by many powers of ten.
 */
export function getAmountToSend(amount: DecimalValue, symbol: string, decimals?: number): string {
  const places = decimals ?? KNOWN_DECIMALS[symbol];
  if (places === undefined) throw new Error(`${symbol} cannot be sent before its decimals are known`);
  return toWireAmount(getTokenAmount(amount, places));
}

/** An amount in base units, in both forms. */
export const toRozivAmount = (units: DecimalValue): RozivAmount => ({
  roziv: read(units).toString(),
  human: getHumanAmount(units).toString(),
});

/** Adds the base units; the human amount follows from their sum. */
export const sumRozivAmounts = (amounts: readonly RozivAmount[]): RozivAmount =>
  toRozivAmount(amounts.reduce((sum, amount) => sum.plus(read(amount.roziv)), new BN(0)));

/** Never more than the true balance: a payment checked against it must not be refused later. */
export function formatBalance(raw: DecimalValue, decimals: number, places?: number): string {
  const amount = getHumanAmount(raw, decimals);
  return (places === undefined ? amount : cut(amount, places)).toString();
}

/** `pending`: spent by the app and not yet seen on the chain; negative for tokens on their way back. */
export const calculateCoreBalance = (current: DecimalValue, pending: DecimalValue): BN =>
  read(current).minus(read(pending));

export const calculateTotalBalance = (core: DecimalValue, lockup: DecimalValue, staked: DecimalValue): BN =>
  read(core).plus(read(lockup)).plus(read(staked));

export const isEqualWithBias = (a: DecimalValue, b: DecimalValue, bias: DecimalValue): boolean =>
  new BN(a).minus(b).abs().lte(bias);

export function getIntegerAndFractionParts(amount: DecimalValue) {
  const value = new BN(amount);
  const integer = value.integerValue(BN.ROUND_FLOOR);
  return { integerPart: integer.toNumber(), fractionPart: value.minus(integer).toNumber() };
}

export const fillLeadingZeroes = (value: number, width: number): string => String(value).padStart(width, '0');
