/** For `initiate`: asks the server even if the cache has an answer, and leaves no subscription to end. */
export const FRESH = { forceRefetch: true, subscribe: false };
