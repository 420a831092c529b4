import { engagement } from 'platform/analyticsServices';
import { storage } from 'src/shared/store/persistence';
import { analytics } from './analytics';

/** Outlives a log-out. */
const UTM_SOURCE_KEY = 'roziv/utm_source';

/** Tells every receiver: the engagement service hears nothing of `analytics.setUserProperty`. No value clears it. */
export function setUserProperty(name: string, value: string | undefined): void {
  analytics.setUserProperty(name, value);
  engagement.setUserAttribute(name, value ?? '');
}

/** Where the user came from. The first source stays, unless a later one knows who the user is. */
export function storeUtmSource(source: string, knowsUser: boolean): void {
  if (knowsUser || !storage.getString(UTM_SOURCE_KEY)) storage.set(UTM_SOURCE_KEY, source);
}

export function setUtmSourceUserProperty(): void {
  const source = storage.getString(UTM_SOURCE_KEY);
  if (source) setUserProperty('utm_source', source);
}
