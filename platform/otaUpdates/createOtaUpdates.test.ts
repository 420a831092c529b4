import { ed25519 } from '@noble/curves/ed25519.js';
import { base58, base64 } from '@scure/base';
import { backgroundService } from '../backgroundService';
import { buildSettings } from '../buildSettings';
import { createOtaUpdates } from './createOtaUpdates';
import { InstallMode, SyncStatus, type ScriptHost } from './types';

const { secretKey, publicKey } = ed25519.keygen();
const bundle = new TextEncoder().encode('start()');
const signature = base64.encode(ed25519.sign(bundle, secretKey));
const update = { label: 'v7', download_url: 'https://files.example/v7', signature, is_mandatory: false };

const fetchMock = jest.spyOn(globalThis, 'fetch');
const offer = (available: typeof update | null, download: Uint8Array = bundle) =>
  fetchMock.mockImplementation(async (url) => {
    if (String(url) === update.download_url) return new Response(Buffer.from(download));
    return available ? new Response(JSON.stringify(available)) : new Response(null, { status: 204 });
  });

const createHost = () =>
  ({ running: null, install: jest.fn(async () => {}), restart: jest.fn() }) satisfies ScriptHost;

beforeAll(() => {
  buildSettings.otaPublicKey = base58.encode(publicKey);
});

test('installs a signed bundle and restarts into it when asked', async () => {
  offer(update);
  const host = createHost();
  const updates = createOtaUpdates(host);
  const statuses: SyncStatus[] = [];
  await updates.sync({}, (status) => statuses.push(status));

  expect(statuses).toEqual([
    SyncStatus.CHECKING_FOR_UPDATE,
    SyncStatus.DOWNLOADING_PACKAGE,
    SyncStatus.INSTALLING_UPDATE,
    SyncStatus.UPDATE_INSTALLED,
  ]);
  const installed = { label: 'v7', packageHash: expect.stringMatching(/^[0-9a-f]{64}$/) };
  expect(host.install).toHaveBeenCalledWith(bundle, installed);
  expect(await updates.getUpdateMetadata('pending')).toEqual({ ...installed, isPending: true });
  expect(await updates.getUpdateMetadata('running')).toBeNull();

  updates.disallowRestart();
  updates.restartApp(true);
  expect(host.restart).not.toHaveBeenCalled();
  updates.allowRestart();
  expect(host.restart).toHaveBeenCalledTimes(1);
});

const otherKey = ed25519.utils.randomSecretKey();
test.each([
  ['a changed bundle', update, new TextEncoder().encode('steal()')],
  ['a foreign signature', { ...update, signature: base64.encode(ed25519.sign(bundle, otherKey)) }, bundle],
  ['no signature', { ...update, signature: '' }, bundle],
])('refuses %s', async (_what, available, download) => {
  offer(available, download);
  const host = createHost();
  const updates = createOtaUpdates(host);
  const onStatus = jest.fn();
  await expect(updates.sync({}, onStatus)).rejects.toThrow();
  expect(onStatus).toHaveBeenLastCalledWith(SyncStatus.UNKNOWN_ERROR);
  expect(host.install).not.toHaveBeenCalled();
  expect(await updates.getUpdateMetadata('pending')).toBeNull();
});

test('says what it found when there is nothing to install', async () => {
  offer(null);
  expect(await createOtaUpdates(createHost()).sync({})).toBe(SyncStatus.UP_TO_DATE);
  offer(update);
  expect(await createOtaUpdates({ running: null, restart() {} }).sync({})).toBe(SyncStatus.UPDATE_IGNORED);
});

test('restarts after a long rest in the background, but never under a running task', async () => {
  offer(update);
  const host = createHost();
  await createOtaUpdates(host).sync({
    installMode: InstallMode.ON_NEXT_SUSPEND,
    minimumBackgroundDuration: 600,
  });
  jest.useFakeTimers();
  const show = (visibility: string) => {
    Object.defineProperty(document, 'visibilityState', { value: visibility, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  show('hidden');
  jest.advanceTimersByTime(599_000);
  show('visible');
  expect(host.restart).not.toHaveBeenCalled();

  await backgroundService.start(async () => {}, {} as never);
  show('hidden');
  jest.advanceTimersByTime(601_000);
  expect(host.restart).not.toHaveBeenCalled();
  await backgroundService.stop();
  show('visible');
  expect(host.restart).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
