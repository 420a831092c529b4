import {
  BN,
  cut,
  toWireAmount,
  type DecimalValue,
  type Tokens,
  type Units,
  type UnitsBN,
  type UnitsValue,
} from './decimal';

/** One amount in both forms. */
export interface RozivAmount {
  roziv: Units;
  human: Tokens;
}

export const ROZIV_DECIMALS = 18;
export const NEAR_DECIMALS = 24;
/** They never change. */
export const KNOWN_DECIMALS: Record<string, number | undefined> = {
  ROZIV: ROZIV_DECIMALS,
  NEAR: NEAR_DECIMALS,
};

/** Balances that were never read may be stored as an empty text. */
const read = (units: UnitsValue): UnitsBN => new BN(units === '' ? 0n : units);

export const getHumanAmount = (units: UnitsValue, decimals: number): BN => read(units).shiftedBy(-decimals);

export const getTokenAmount = (amount: DecimalValue, decimals: number): UnitsBN =>
  new BN(amount === '' ? 0 : amount).shiftedBy(decimals) as unknown as UnitsBN;

export const getRozivAmount = (amount: DecimalValue): UnitsBN => getTokenAmount(amount, ROZIV_DECIMALS);

/**
 * The base units to send for an amount that the user typed. A guess at the token's decimals may do for showing
 * an amount; here it would move a wrong one by many powers of ten.
 */
export function getAmountToSend(amount: DecimalValue, symbol: string, decimals?: number): Units {
  const places = decimals ?? KNOWN_DECIMALS[symbol];
  if (places === undefined) throw new Error(`${symbol} cannot be sent before its decimals are known`);
  return toWireAmount(getTokenAmount(amount, places));
}

export const toRozivAmount = (units: UnitsValue): RozivAmount => ({
  roziv: read(units).toString(),
  human: getHumanAmount(units, ROZIV_DECIMALS).toString(),
});

export const ZeroAmount = toRozivAmount(0);

/** Adds the base units; the human amount follows from their sum. */
export const sumRozivAmounts = (amounts: readonly RozivAmount[]): RozivAmount =>
  toRozivAmount(amounts.reduce((sum, amount) => sum.plus(read(amount.roziv)), new BN(0n)));

/** Never more than the true balance: a payment checked against it must not be refused later. */
export function formatBalance(raw: UnitsValue, decimals: number, places?: number): Tokens {
  const amount = getHumanAmount(raw, decimals);
  return (places === undefined ? amount : cut(amount, places)).toString();
}

/** `pending`: spent by the app and not yet seen on the chain; negative for tokens on their way back. */
export const calculateCoreBalance = (current: UnitsValue, pending: UnitsValue): UnitsBN =>
  read(current).minus(read(pending));

export const calculateTotalBalance = (core: UnitsValue, lockup: UnitsValue, staked: UnitsValue): UnitsBN =>
  read(core).plus(read(lockup)).plus(read(staked));

export const isEqualWithBias = (a: UnitsValue, b: UnitsValue, bias: UnitsValue): boolean =>
  new BN(a).minus(b).abs().lte(bias);

export function getIntegerAndFractionParts(amount: DecimalValue) {
  const value = new BN(amount);
  const integer = value.integerValue(BN.ROUND_FLOOR);
  return { integerPart: integer.toNumber(), fractionPart: value.minus(integer).toNumber() };
}

export const fillLeadingZeroes = (value: number, width: number): string => String(value).padStart(width, '0');
