const createAnalyticsEventCreatorFactory =
  (separator: string, transform: (name: string) => string) => (prefix: string) => (name: string) =>
    transform(prefix ? `${prefix}${separator}${name}` : name);

/** Event names of a feature: the prefix "send" makes "home_viewed" into "send_home_viewed". */
export const createAnalyticsEventCreator = createAnalyticsEventCreatorFactory('_', (name) =>
  name.toLowerCase(),
);

/** A group of events under one prefix, by the keys that the feature uses. */
export function createAnalyticsEvents<Key extends string>(prefix: string, names: Record<Key, string>) {
  const create = createAnalyticsEventCreator(prefix);
  const entries = Object.entries<string>(names).map(([key, name]) => [key, create(name)]);
  return Object.freeze(Object.fromEntries(entries)) as Readonly<Record<Key, string>>;
}
