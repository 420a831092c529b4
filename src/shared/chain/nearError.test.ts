import { getNearErrorType } from 'src/utils/nearErrorHelpers';
import { toNearError } from './nearError';

it.each([
  ['browser', new TypeError('Failed to fetch')],
  ['phone', new Error('fetch failed: java.net.UnknownHostException: Unable to resolve host "rpc.example"')],
])('says of a lost connection the same in a %s', (_, error) => {
  const shown = toNearError(error);
  expect([getNearErrorType(shown), String(shown)]).toEqual([
    'network_congestion',
    'Error: Network request failed',
  ]);
});
