import { getNextNonce } from './delegateActions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const lost = new Promise<never>(() => undefined);

it('reads the nonce again when an answer is lost, and gives up when none comes', async () => {
  const key = { nonce: 4n } as Awaited<ReturnType<Parameters<typeof getNextNonce>[0]['viewAccessKey']>>;
  const viewAccessKey = jest.fn().mockReturnValue(lost).mockReturnValueOnce(lost).mockResolvedValueOnce(key);
  const nonce = getNextNonce({ viewAccessKey }, 'maya.near', 'ed25519:key');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await nonce).toBe(5n);

  const failure = expect(getNextNonce({ viewAccessKey }, 'maya.near', 'ed25519:key')).rejects.toThrow(
    'Network request failed',
  );
  await jest.advanceTimersByTimeAsync(180_000);
  await failure;
});
