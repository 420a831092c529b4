import { useMemo } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { isEqual } from 'src/utils/isEqual';
import { getTokenRows, sortTokensByFiatValue, type TokenRow } from '../store/tokenRows';

/** The user's tokens with their worth. With `include`, even an empty one, only those are listed. */
export function useTokensData(
  include?: readonly string[],
  exclude?: readonly string[],
  sort = true,
): TokenRow[] {
  const rows = useAppSelector(getTokenRows);
  return useMemo(() => {
    const listed = rows.filter(
      ({ symbol }) => (include?.includes(symbol) ?? true) && !exclude?.includes(symbol),
    );
    return sort ? sortTokensByFiatValue(listed) : listed;
  }, [rows, include, exclude, sort]);
}

/** Redraws its caller only when this token's figures change. */
export const useToken = (symbol: string): TokenRow | undefined =>
  useAppSelector((state) => getTokenRows(state).find((row) => row.symbol === symbol), isEqual);
