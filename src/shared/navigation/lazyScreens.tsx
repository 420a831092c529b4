import { Suspense, lazy, type ComponentType } from 'react';

type Load = () => Promise<Record<string, ComponentType<never>>>;

/** Which screens each feature has: development tools open them all. */
export const registeredRoutes: Record<string, string[]> = {};

/**
 * The screens of a feature's navigator by route name. Each is downloaded when its route first opens; its module
 * exports the component under the route's name.
 */
export function lazyScreens<Name extends string>(
  feature: string,
  loaders: Record<Name, Load>,
): Record<Name, ComponentType> {
  const names = Object.keys(loaders) as Name[];
  registeredRoutes[feature] = [...(registeredRoutes[feature] ?? []), ...names];

  const entries = names.map((name) => {
    const Screen = lazy(async () => ({ default: (await loaders[name]())[name] as ComponentType }));
    const LazyScreen = (props: object) => (
      <Suspense fallback={null}>
        <Screen {...props} />
      </Suspense>
    );
    return [name, LazyScreen] as const;
  });
  return Object.fromEntries(entries) as Record<Name, ComponentType>;
}
