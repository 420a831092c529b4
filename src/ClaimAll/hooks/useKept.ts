import { use, useState } from 'react';
import { SheetContext } from 'src/shared/navigation/SheetContext';

/** The value, except while `isKept`: then it stays what it was. */
export function useKept<Value>(value: Value, isKept: boolean): Value {
  const [last, setLast] = useState(value);
  if (isKept) return last;
  if (!Object.is(last, value)) setLast(value);
  return value;
}

export const useIsSheetClosing = () => use(SheetContext) === 'closing';

/** The claim's state is cleared as the sheet closes; the sheet slides out as it was. */
export const useKeptWhileClosing = <Value>(value: Value) => useKept(value, useIsSheetClosing());
