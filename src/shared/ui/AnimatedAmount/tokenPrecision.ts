export const DEFAULT_TOKEN_PRECISION = 6;

const places: Readonly<Record<string, number | undefined>> = {
  ROZIV: 2,
  NEAR: 6,
  WBTC: 6,
  ETH: 6,
  'USDC.e': 6,
  WOO: 6,
  AURORA: 6,
  REF: 6,
  // Battle coins
  BC: 0,
};

/** How many fraction digits amounts of each token are typed and shown with. */
export const useTokensPrecision = () => places;

export const useTokenPrecision = (symbol = ''): number =>
  useTokensPrecision()[symbol] ?? DEFAULT_TOKEN_PRECISION;
