import type { Scene } from '../../e2e/Scene';
import type { Wheel } from './store/records';

const sheet = (name: string, wheel: Partial<Wheel>, more: Partial<Scene> = {}) =>
  ({
    route: 'Home',
    params: { popupType: 'stw' },
    name,
    prepare: (wallet, account) => wallet.control(`PATCH wheels/${account?.accountId}`, wheel),
    ...more,
  }) as Scene;

const won = (config_id: number): Partial<Wheel> => ({
  state: 'pending',
  number_of_spins: 1,
  reward: { config_id, steps: 2000, amount_human: 0.35 },
});

export const scenes: Scene[] = [
  sheet('fresh', {}),
  sheet('server down', {}, { failing: 'wheel.json', waitMs: 800 }),
  sheet('steps won', won(4)),
  sheet('Roziv won', won(5)),
  sheet('nothing won', won(3)),
  sheet('steps won, narrow', won(4), { narrow: true }),
  sheet('leaving a spin', {}, { act: (wallet) => wallet.getByTestId('spinCloseButton-0').tap() }),
  sheet('leaving a prize', won(4), { act: (wallet) => wallet.getByTestId('spinCloseButton-0').tap() }),
  sheet('leaving Roziv', won(5), { act: (wallet) => wallet.getByTestId('spinCloseButton-0').tap() }),
];
