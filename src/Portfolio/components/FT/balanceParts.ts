import { BN, type DecimalValue } from 'src/utils/decimal';

/** An amount's whole part, and the first digits after its point: cut, never rounded or filled up. */
export function getBalanceParts(value: DecimalValue | undefined, precision: number) {
  const known = new BN(value ?? 0);
  const [integer = '0', digits = ''] = (known.isFinite() ? known.toString() : '0').split('.');
  return { integer: Number(integer), decimal: digits.slice(0, precision) || '0' };
}
