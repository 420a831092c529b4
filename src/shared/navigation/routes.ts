import { useEffect, type ComponentType } from 'react';
import { shallowEqual } from 'react-redux';
import { inSpareTime } from 'platform/spareTime';
import type { RootState } from 'src/App/store/rootReducer';
import { afterStart } from 'src/shared/afterStart';
import { useAppSelector, useAppStore } from 'src/shared/store/hooks';
import { lazyComponent } from './lazyComponent';
import type { NavigatorComponent, Route, RouteEntry, Routes } from './types';

/** Which screens each feature has: development tools open them all. */
export const registeredRoutes: Record<string, string[]> = {};

/** The routes that the app is never reopened at, by name. */
export const unsavedRoutes = new Map<string, RouteEntry['neverSaved']>([['RequestState', 'whileInFront']]);

/** Routes in the form in which navigators take them. The first is the initial one. */
export function defineRoutes<Params>(feature: string, routes: Routes<Params>): RouteEntry[] {
  return Object.entries(routes as Routes<Record<string, object | undefined>>).flatMap(([name, variants]) =>
    [variants].flat().map((route) => toEntry(feature, name, route)),
  );
}

function toEntry(feature: string, name: string, route: Route<string, object | undefined>): RouteEntry {
  const { when, options, neverSaved, initialParams, getId } = route;
  const component = ('load' in route ? lazyComponent(name, route.load) : route.component) as ComponentType;
  const { routes: children } = component as Partial<NavigatorComponent>;
  const { preload } = component as Partial<ReturnType<typeof lazyComponent>>;
  const names = (registeredRoutes[feature] ??= []);
  if (!children && !names.includes(name)) names.push(name);
  if (neverSaved) unsavedRoutes.set(name, neverSaved);
  return { name, component, preload, children, when, options, initialParams, getId };
}

/** The routes that exist in the given state, one for each name. */
export const getPresentRoutes = <Entry extends RouteEntry>(routes: readonly Entry[], state: RootState) =>
  routes
    .filter(({ when }) => when?.(state) ?? true)
    .filter(({ name }, index, all) => all.findIndex((other) => other.name === name) === index);

export const usePresentRoutes = <Entry extends RouteEntry>(routes: readonly Entry[]) =>
  useAppSelector((state) => getPresentRoutes(routes, state), shallowEqual);

const getPreloads = (routes: readonly RouteEntry[], state: RootState): (() => Promise<unknown>)[] =>
  getPresentRoutes(routes, state).flatMap(({ preload, children = [] }) => [
    ...(preload ? [preload] : []),
    ...getPreloads(children, state),
  ]);

/**
 * Loads screens that are likely to open, and those within their navigators, in spare time once the app has started: none
 * then comes in empty. The list keeps its identity as long as it is the same.
 */
export function useScreensAhead(routes: readonly RouteEntry[]): void {
  const { getState } = useAppStore();
  useEffect(() => {
    const stops: (() => void)[] = [];
    const load = () => {
      for (const preload of getPreloads(routes, getState()))
        stops.push(inSpareTime(() => void preload().catch(() => undefined)));
    };
    stops.push(afterStart(load));
    return () => stops.forEach((stop) => stop());
  }, [getState, routes]);
}
