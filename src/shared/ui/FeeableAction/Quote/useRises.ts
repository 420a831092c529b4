import { useState } from 'react';
import { BN, type DecimalValue, type UnitsBN } from 'src/utils/decimal';

/** How often an amount has risen. As a key, it lets a view begin anew with each rise. */
export function useRises(amount: DecimalValue | UnitsBN): number {
  const text = new BN(String(amount)).toString();
  const [last, setLast] = useState({ text, rises: 0 });
  if (last.text === text) return last.rises;
  const rises = last.rises + (new BN(text).gt(last.text) ? 1 : 0);
  setLast({ text, rises });
  return rises;
}
