import type { Player } from '../src/Nft/store/records';
import { expect, test, type Wallet } from './fixtures';
import { SLOW, button, expectRoute, swipe } from './steps';

const flags = {
  feature_play_hub: false,
  feature_nft_battle: true,
  feature_hero_access: true,
  feature_currency_exchange: true,
};
const coins = (wallet: Wallet) => wallet.getByTestId('battleCoinAmount').filter({ visible: true }).last();
const type = (wallet: Wallet, text: string) => wallet.getByTestId('input').first().fill(text);

/** Opens the game of a player who may exchange both ways. */
async function openGame(wallet: Wallet, player: Partial<Player>) {
  await wallet.signIn({
    balances: { ROZIV: '12.4', NEAR: '1' },
    flags,
    async prepare({ accountId }) {
      const settled: Partial<Player> = { onboarding_step: 'completed', onboarding_challenges_played: 5 };
      await wallet.control(`PATCH players/${accountId}`, { ...settled, ...player });
      await wallet.control(`PUT legs/${accountId}`, [{}]);
    },
  });
  await wallet.getByTestId('nftTab').click();
}

async function openWallet(wallet: Wallet) {
  await coins(wallet).tap(SLOW);
  await expectRoute(wallet, 'CurrencyExchange');
}

test('Roziv become battle coins, once, whatever fails on the way', async ({ wallet }) => {
  await openGame(wallet, { battle_coins: 100 });
  await openWallet(wallet);
  await type(wallet, '2.5');
  await expect(wallet.getByTestId('digitsContainer').last()).toHaveText('2,500');
  await wallet.control('POST answers', { match: 'roziv_to_bc', status: 502, carriedOut: true });
  await swipe(wallet, 'Exchange ROZIV to BC');
  await button(wallet, 'Retry').tap(SLOW);
  await expect(wallet.getByText('Request sent!')).toBeVisible(SLOW);
  expect(await wallet.chain.balance()).toBe('9.9');
  await wallet.control('POST clock', { advanceMs: 3000 });
  await button(wallet, 'Close').last().tap();
  await expectRoute(wallet, 'Nft');
  await expect(coins(wallet)).toHaveAttribute('aria-label', '2,600');

  // Who buys them for an arena can stake them there.
  await wallet.getByTestId('joinBattleButton').tap(SLOW);
  await expectRoute(wallet, 'BattleModeSelection');
  await openWallet(wallet);
  await type(wallet, '1');
  await swipe(wallet, 'Exchange ROZIV to BC');
  await expect(wallet.getByText('Request sent!')).toBeVisible(SLOW);
  await wallet.control('POST clock', { advanceMs: 3000 });
  await button(wallet, 'Close').last().tap();
  await expectRoute(wallet, 'BattleModeSelection');
  await expect(coins(wallet)).toHaveAttribute('aria-label', '3,600');
});

test('battle coins become Roziv, and a lost answer is found out', async ({ wallet }) => {
  await openGame(wallet, { battle_coins: 50_000 });
  await openWallet(wallet);
  await wallet.getByTestId('swapButton').tap();
  await type(wallet, '20000');
  await wallet.control('POST answers', { match: 'bc_to_roziv', status: 502, carriedOut: true });
  await swipe(wallet, 'Exchange BC to ROZIV');
  await expect(wallet.getByText('Request sent!')).toBeVisible(SLOW);
  expect(await wallet.chain.balance()).toBe('32.4');
  await button(wallet, 'Close').last().tap();
  await expect(coins(wallet)).toHaveAttribute('aria-label', '30,000');

  // Nobody can tell whether this one arrives yet: it is not offered again.
  await openWallet(wallet);
  await wallet.getByTestId('swapButton').tap();
  await type(wallet, '10000');
  await wallet.control('POST answers', { match: 'bc_to_roziv', status: 502 });
  await swipe(wallet, 'Exchange BC to ROZIV');
  await expect(wallet.getByText('We can’t tell yet')).toBeVisible(SLOW);
  await expect(button(wallet, 'Retry')).toBeHidden();
  await button(wallet, 'Close').last().tap();
  await expectRoute(wallet, 'Nft');
  expect(await wallet.chain.balance()).toBe('32.4');
});
