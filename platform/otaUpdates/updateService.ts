import { buildSettings } from '../buildSettings';
import { device } from '../device';
import { OS } from '../os';

export interface AvailableUpdate {
  label: string;
  download_url: string;
  /** Base64 of the maker's Ed25519 signature over the bundle's bytes. */
  signature: string;
  is_mandatory: boolean;
}

// Only a server on the developer's own machine comes without TLS.
const isLocal = /^(localhost|127\.0\.0\.1)(:|$)/.test(buildSettings.otaHost);
const address = `${isLocal ? 'http' : 'https'}://${buildSettings.otaHost}/v1/update`;

async function get(url: string): Promise<Response> {
  const response = await fetch(url).catch(() => {
    throw new Error('Network request failed');
  });
  if (!response.ok) throw new Error(`The update service answered ${response.status}`);
  return response;
}

/** Asks for a bundle newer than the given one; null when there is none (status 204). */
export async function findUpdate(deploymentKey = '', packageHash = ''): Promise<AvailableUpdate | null> {
  const query = new URLSearchParams({
    deployment_key: deploymentKey,
    package_hash: packageHash,
    app_version: device.appVersion,
    platform: OS,
  });
  const response = await get(`${address}?${query}`);
  return response.status === 204 ? null : response.json();
}

export async function download({ download_url: url }: AvailableUpdate): Promise<Uint8Array> {
  return new Uint8Array(await (await get(url)).arrayBuffer());
}
