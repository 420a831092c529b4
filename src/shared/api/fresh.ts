/**
 * For `initiate`: asks the server even if the cache has an answer, and leaves no subscription to end. Without `retainFor` the
 * cache drops the last answer after its time, and with it ends the reading that is to replace it.
 */
export const FRESH = { forceRefetch: true, subscribe: false, retainFor: 1 };
