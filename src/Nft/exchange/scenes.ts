/*
 * Puts the currency exchange screen into a series of states, one scene for each. A scene spreads
 * the shared `setting`, brings the player's record into a known state in `prepare`, and may then
 * type, swap or confirm in `act`. The helpers that need values take them first and return a
 * function of the wallet, which is the form these two fields hold.
 */
import type { Scene } from '../../../e2e/Scene';
import type { Wallet } from '../../../e2e/wallet';
import type { Units } from '../../utils/decimal';
import type { Player } from '../store/records';

const setting = {
  route: 'CurrencyExchange',
  flags: {
    feature_play_hub: false,
    feature_nft_battle: true,
    feature_hero_access: true,
    feature_currency_exchange: true,
  },
  through: ['Nft'],
} satisfies Partial<Scene>;

/**
 * `changes` come last and win over the defaults. The locked scene thus replaces the step and the
 * number of battles, but keeps the 24,300 coins.
 */
const player =
  (changes: Partial<Player> = {}) =>
  (wallet: Wallet) =>
    wallet.control('PATCH players/sandy.roziv.near', {
      onboarding_step: 'completed',
      onboarding_challenges_played: 5,
      battle_coins: 24_300,
      ...changes,
    });

/**
 * Inputs are counted from 0 in the order of the screen, so `type('1234', 1)` fills the second one.
 */
const type =
  (text: string, field = 0) =>
  (wallet: Wallet) =>
    wallet.getByTestId('input').nth(field).fill(text);
const swap = (wallet: Wallet) => wallet.getByTestId('swapButton').tap();
/**
 * The amount goes in before the swipe, because an empty input is no valid exchange.
 */
const exchange = async (wallet: Wallet) => {
  await type('2.5')(wallet);
  await wallet.swipeToConfirm();
};

export const scenes: Scene[] = [
  { ...setting, prepare: player() },
  { ...setting, name: 'three decimals', prepare: player(), act: type('1234', 1) },
  { ...setting, name: 'too little', prepare: player(), act: type('0.5') },
  { ...setting, name: 'too much, narrow', narrow: true, prepare: player(), act: type('1500000') },
  {
    ...setting,
    name: 'to Roziv',
    prepare: player(),
    async act(wallet) {
      await type('20000', 1)(wallet);
      await swap(wallet);
    },
  },
  {
    ...setting,
    name: 'locked',
    prepare: player({ onboarding_step: 'limited_exchanges', onboarding_challenges_played: 1 }),
    act: swap,
  },
  {
    ...setting,
    name: 'limited deposit',
    prepare: player({ deposit_limit: { human: '12.5', roziv: '12500000000000000000' as Units } }),
    act: type('20'),
  },
  { ...setting, name: 'under way', prepare: player(), waiting: 'exchange_orders', act: exchange },
  { ...setting, name: 'done', prepare: player(), act: exchange, waitMs: 5000 },
  { ...setting, name: 'failed', prepare: player(), failing: 'exchange_orders', act: exchange, waitMs: 2000 },
];
