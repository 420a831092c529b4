import type { ReactElement } from 'react';
import { View } from 'react-native';
import { rem } from 'src/shared/design';
import { onLine } from 'src/shared/ui/onLine';
import { RozivLogoSymbol } from 'src/shared/ui/RozivLogoSymbol';
import { BN, type Tokens } from 'src/utils/decimal';
import { BattleCoinLogoIcon } from '../components/shared/BattleCoinLogoIcon';

export const ROZIV_CODE = 'ROZIV';
export const BC_CODE = 'BC';
export type CoinCode = typeof ROZIV_CODE | typeof BC_CODE;

interface Coin {
  code: CoinCode;
  name: string;
  /** Drawn in a square of that size. */
  logo: (size: number, tint?: string) => ReactElement;
}

/** A coin's logo within a line of text. */
export const inlineLogo = ({ logo }: Coin, size: number, tint?: string) => (
  <View style={onLine(size)}>{logo(size, tint)}</View>
);

/** One side of an exchange, or a stake or prize of a battle. Amounts are whole coins. */
export interface CoinInput {
  coin: Coin;
  balance: BN;
  /** Absent when nothing, or no number, was entered. */
  amount?: BN;
  /** The amount as it was typed, or worked out from the other side. */
  amountStringValue: Tokens;
}

const square = (size: number) => ({ width: rem(size), height: rem(size) });

const rozivCoin: Coin = {
  code: ROZIV_CODE,
  name: 'ROZIV',
  logo: (size, tint) => <RozivLogoSymbol {...square(size)} tint={tint} />,
};

const battleCoin: Coin = {
  code: BC_CODE,
  name: 'Battle',
  logo: (size, tint) => <BattleCoinLogoIcon {...square(size)} tint={tint} />,
};

const input =
  (coin: Coin) =>
  (balance: BN, amountStringValue = ''): CoinInput => {
    const amount = new BN(amountStringValue);
    return { coin, balance, amount: amount.isNaN() ? undefined : amount, amountStringValue };
  };

export const ROZIV = input(rozivCoin);
/** Battle coins. */
export const BC = input(battleCoin);

/** What one coin of a kind brings of the other kind. */
const rates: Record<CoinCode, number> = { ROZIV: 1000, BC: 0.001 };
export const getRate = (source: CoinCode): number => rates[source];

const MIN_ROZIV = 1;
const DEFAULT_MIN_BC = 10_000;

/** The least that can be exchanged. For battle coins the game's server says it. */
export const getMinValue = (source: CoinCode, minBattleCoins = DEFAULT_MIN_BC): BN =>
  new BN(source === ROZIV_CODE ? MIN_ROZIV : minBattleCoins);

/** What the user has typed last, and into which side. */
export interface Entry {
  source: CoinCode;
  edited: CoinCode;
  text: string;
}

/** Both sides of an exchange: one as typed, the other worked out from it. */
export function getSides({ source, edited, text }: Entry, balances: Record<CoinCode, BN>) {
  const typed = new BN(text);
  const counterpart = typed.isNaN() ? '' : typed.times(getRate(edited)).toString();
  const getText = (code: CoinCode) => (code === edited ? text : counterpart);
  const sides = {
    ROZIV: ROZIV(balances.ROZIV, getText(ROZIV_CODE)),
    BC: BC(balances.BC, getText(BC_CODE)),
  };
  return { source: sides[source], target: sides[getOther(source)] };
}

export const getOther = (code: CoinCode): CoinCode => (code === ROZIV_CODE ? BC_CODE : ROZIV_CODE);
