import type { Scene, Setting } from '../../e2e/Scene';
import type { Wallet } from '../../e2e/wallet';

const guarded = { feature_require_antifraud_checks_for_claiming: true };

/** A user of the companion app whose steps were minted so many days ago. */
const walker =
  (ageDays: number[], fraud_check_passed = true): Setting['prepare'] =>
  async ({ control }, account) => {
    const ravovozod_user = { id: '1', username: 'walker', minting_delay_notice: false };
    await control(`PATCH users/${account?.accountId}`, { ravovozod_user, fraud_check_passed });
    for (const age of ageDays)
      await control(`POST mints/${account?.accountId}`, { amount: '6.2', ageDays: age });
  };

const quoted = (wallet: Wallet) => wallet.getByTestId('claimCard-STEPS').waitFor();

const swipeUntil = (text: string, relayer: object) => async (wallet: Wallet) => {
  await wallet.control('PATCH relayer', { delayMs: 0, ...relayer });
  await quoted(wallet);
  await wallet.page.waitForTimeout(1000);
  await wallet.swipeToConfirm();
  await wallet.getByText(text).first().waitFor();
};

const widget = (name: string, setting: Setting): Scene => ({
  route: 'Home',
  name: `widget ${name}`,
  user: 'empty',
  ...setting,
});

export const scenes: Scene[] = [
  { route: 'ClaimAll', act: quoted, waitMs: 1500 },
  { route: 'ClaimAll', name: 'narrow', narrow: true, act: quoted },
  { route: 'ClaimAll', name: 'no quote yet', waiting: 'relayer/quotes' },
  { route: 'ClaimAll', name: 'claiming', act: swipeUntil('COLLECTING', { holdAt: 0 }) },
  { route: 'ClaimAll', name: 'partly paid', act: swipeUntil('DELAYED', { failAt: 1 }), waitMs: 4000 },
  { route: 'ClaimAll', name: 'claimed', act: swipeUntil('Earnings claimed!', {}), waitMs: 4000 },
  {
    route: 'ClaimAll',
    name: 'burning',
    user: 'empty',
    balances: { ROZIV: '5' },
    prepare: walker([31, 3]),
    act: quoted,
  },
  { route: 'ClaimAll', name: 'nothing', user: 'empty', prepare: walker([]), act: quoted },
  { route: 'ClaimAll', name: 'not connected', user: 'empty', flags: guarded, act: quoted },
  {
    route: 'ClaimAll',
    name: 'locked',
    user: 'empty',
    flags: guarded,
    prepare: walker([1], false),
    act: quoted,
  },
  widget('active', { prepare: walker([1]) }),
  widget('about to burn', { prepare: walker([28]) }),
  widget('about to burn, narrow', { prepare: walker([28]), narrow: true }),
  widget('burning', { prepare: walker([31, 3]), flags: { feature_claim_minted_debug: true } }),
  widget('zero', { prepare: walker([], false) }),
  widget('get more', { flags: guarded }),
  widget('unlock', { flags: { ...guarded, feature_claim_all_improvements: true } }),
  widget('not connected', {}),
  widget('not whole', { prepare: walker([1]), waiting: 'token_rewards' }),
  widget('connected', {
    prepare: walker([]),
    act: (wallet) => wallet.around('openLink', 'roziv://ravovozod-connected'),
    waitMs: 1500,
  }),
  widget('upsell', {
    act: (wallet) => wallet.getByRole('button', { name: 'Connect to earn' }).tap(),
    waitMs: 1500,
  }),
];
