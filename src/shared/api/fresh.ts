/** For `initiate`: asks the server whatever the cache holds, and doesn't keep the answer there for the caller's sake. */
export const FRESH = { forceRefetch: true, subscribe: false };
