/*
 * Fans each call out to a list of trackers, which adapt one small interface to the differing calls
 * of the services behind them. The exported object writes a log line first, then goes through the
 * list in its order, without waiting for any result.
 */
import { engagement, firebaseAnalytics, snowplow } from 'platform/analyticsServices';
import type { EventParams } from 'platform/analyticsServices/types';
import { ErrorReporter } from 'src/shared/errorReporter';
import { log } from 'src/utils/log';

/**
 * Only events are required of a tracker. The other two methods are optional and are skipped where
 * they are missing.
 */
interface Tracker {
  setUserId?(id: string): void;
  setUserProperty?(name: string, value: string | undefined): void;
  trackEvent(name: string, params?: EventParams): void;
}

class FirebaseAnalyticsTracker implements Tracker {
  setUserId(id: string) {
    firebaseAnalytics.setUserId(id);
  }
  setUserProperty(name: string, value?: string) {
    // Undefined becomes null here, while an empty string goes on unchanged.
    firebaseAnalytics.setUserProperty(name, value ?? null);
  }
  trackEvent(name: string, params?: EventParams) {
    firebaseAnalytics.logEvent(name, params);
  }
}

class ErrorReporterAnalyticsTracker implements Tracker {
  setUserId(id: string) {
    ErrorReporter.setUserId(id);
  }
  setUserProperty(name: string, value?: string) {
    ErrorReporter.addUserProperty(name, value);
  }
  trackEvent(name: string, params?: EventParams) {
    ErrorReporter.leaveBreadcrumb(name, params);
  }
}

class SnowPlowTracker implements Tracker {
  setUserId(id: string) {
    snowplow.setUserId(id);
  }
  setUserProperty(name: string, value?: string) {
    snowplow.setUserProperty(name, value);
  }
  trackEvent(name: string, params?: EventParams) {
    snowplow.trackEvent(name, params);
  }
}

/**
 * Takes events alone, so user ids and properties given to the exported object don't reach this
 * service through it.
 */
class MoEngageTracker implements Tracker {
  trackEvent(name: string, params: EventParams = {}) {
    // Parameters become pairs: { a: 0, b: undefined } gives [['a', 0], ['b', '']]. Only null and
    // undefined turn into an empty string.
    engagement.trackEvent(
      name,
      Object.entries(params).map(([attribute, value]) => [attribute, value ?? '']),
    );
  }
}

const trackers: Tracker[] = [
  new FirebaseAnalyticsTracker(),
  new ErrorReporterAnalyticsTracker(),
  new SnowPlowTracker(),
  new MoEngageTracker(),
];

/** The longest free text in an event's parameter: callers cut messages and titles to it. */
export const MaxParamaterLength = 100;

/** Tells every receiver what the user does, in a fixed order and at once. */
export const analytics = {
  setUserId(id: string): void {
    log.info(`analytics:setUserId: ${id}`);
    trackers.forEach((tracker) => tracker.setUserId?.(id));
  },
  setUserProperty(name: string, value: string | undefined): void {
    log.info(`analytics:setUserProperty: ${name} = ${value}`);
    trackers.forEach((tracker) => tracker.setUserProperty?.(name, value));
  },
  trackEvent(name: string, params?: EventParams): void {
    // The parameters are serialised before a tracker is called, so a cycle or a bigint in them
    // throws and no tracker gets the event.
    log.info(`analytics:trackEvent: ${name}(${JSON.stringify(params)})`);
    trackers.forEach((tracker) => tracker.trackEvent(name, params));
  },
};
