import type { AxiosInstance } from 'axios';
import { device } from 'platform/device';
import { locales } from 'platform/locales';
import { random } from 'platform/random';
import type { RootState } from 'src/App/store/rootReducer';
import { getCodePushVersion } from 'src/shared/codepush/codepushInfo';
import { MMKVSyncStorage, keepIfPossible } from 'src/shared/store/persistence';
import { getSession } from 'src/shared/store/session/sessionSelectors';
import { toIsoString } from 'src/utils/toIsoString';

const DEVICE_ID_KEY = 'roziv/device_id';

/** The phone's own id, or one made up once where the phone gives none. It outlives log-outs. */
export async function getDeviceId(): Promise<string> {
  try {
    return await device.getUniqueId();
  } catch {
    const stored = MMKVSyncStorage.getItem(DEVICE_ID_KEY);
    if (stored) return stored;
    const id = random.uuid();
    keepIfPossible(DEVICE_ID_KEY, id);
    return id;
  }
}

/** "<brand>/<model> <system>/<version> RozivWallet/<build>", with the label of the running over-the-air update. */
export async function getApplicationAgent(): Promise<string> {
  const { brand, model, systemName, systemVersion, buildNumber } = device;
  const [b, m, s, v, n] = [brand, model, systemName, systemVersion, buildNumber].map((text) =>
    text.replace(' ', '_'),
  );
  const agent = `${b}/${m} ${s}/${v} RozivWallet/${n}`;
  const label = await getCodePushVersion();
  return label ? `${agent} CP/${label}` : agent;
}

/** The headers by which the maker's servers know the device, the app and the user. */
export async function getIdentification(
  client: AxiosInstance,
  state: RootState,
): Promise<Record<string, string>> {
  const defaults = client.defaults.headers.common;
  defaults['Device-Id'] ??= await getDeviceId();
  const headers: Record<string, string> = {
    'Device-Id': String(defaults['Device-Id']),
    'Application-Agent': await getApplicationAgent(),
    Timezone: `${toIsoString(new Date())};;${locales.getTimeZone()}`,
  };
  const token = getSession(state)?.authentication_token;
  if (token) headers['Authentication-Token'] = token;
  const [language] = locales.getLanguageTags();
  if (language) headers['Accept-Language'] = language;
  return headers;
}
