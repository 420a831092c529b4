import { createFingers } from '../../../../e2e/heroTaps';
import type { Motion, Scene } from '../../../../e2e/Scene';
import type { Wallet } from '../../../../e2e/wallet';
import type { NftParams } from '../../Navigator';
import { fighter, flags, prepare } from '../../scenes';
import type { BattleMode } from '../../store/enums';
import type { Arena } from '../../store/records';

/** A battle of that kind. A run of one tile is over in five seconds. */
const battle = (mode: BattleMode, steps = 1, changes: Partial<NftParams['NftGameplay']> = {}) => ({
  route: 'NftGameplay' as const,
  flags,
  prepare: async (wallet: Wallet) => {
    await prepare(wallet);
    await wallet.control('PATCH race_config', { steps });
  },
  params: async (wallet: Wallet) => ({ battlePlayer: { ...(await fighter(wallet)), mode }, ...changes }),
});

const arena = { label: 'Rookie' } as Arena;
const start = (wallet: Wallet) => wallet.getByTestId('startZone').tap();
const pause = async (wallet: Wallet) => {
  await wallet.getByTestId('tile').first().waitFor();
  await wallet.leaveAndReturn();
};

export const scenes: Scene[] = [
  {
    route: 'OnboardingPractice',
    flags,
    prepare,
    params: async (wallet) => {
      const { player, nft } = await fighter(wallet);
      return { userPlayer: player, userNft: nft };
    },
  },
  { ...battle('demo'), name: 'start', waitMs: 1000 },
  { ...battle('demo', 45), name: 'running', act: start, waitMs: 5000 },
  { ...battle('demo'), name: 'over', act: start, waitMs: 9000 },
  {
    ...battle('demo'),
    name: 'ending',
    act: async (wallet) => {
      await start(wallet);
      await wallet.getByTestId('tile').first().waitFor();
      await wallet.page.waitForTimeout(2000);
    },
    film: (wallet) => wallet.getByTestId('finalScore').waitFor(),
  },
  { ...battle('friends_create'), through: ['Nft'], name: 'friend, over', act: start, waitMs: 9000 },
  {
    ...battle('friends_create'),
    name: 'friend, leaving',
    act: (wallet) => wallet.getByRole('button', { name: 'Back' }).tap(),
  },
  { ...battle('friends_create'), name: 'friend, server down', failing: 'POST /hero/api/v1/challenges' },
  { ...battle('arena', 45, { arena }), name: 'countdown' },
  { ...battle('arena', 45, { arena, expiresAt: 4e9 }), name: 'paused', act: pause, waitMs: 800 },
  { ...battle('arena', 45, { arena, expiresAt: 1 }), name: 'too late', act: pause, waitMs: 800 },
  {
    route: 'GameDevMenu',
    flags,
    prepare: async (wallet) => {
      await prepare(wallet);
      await wallet.control('PATCH settings', { hasDevMenu: true });
    },
  },
];

const ROWS = 12;
let drum: () => Promise<void>;

export const motions: Motion[] = [
  {
    ...battle('demo'),
    name: 'a run, every row hit',
    prepare: async (wallet) => {
      await prepare(wallet);
      await wallet.control('PATCH race_config', {
        steps: ROWS + 4,
        min_tile_distance: 4,
        max_tile_distance: 4,
        double_tile_percent: 35,
        tile_onscreen_duration_end_ms: 0,
      });
    },
    act: async (wallet) => {
      await start(wallet);
      drum = await (await createFingers(wallet)).createDrummer(ROWS);
    },
    move: () => drum(),
  },
];
