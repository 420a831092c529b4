import type { RootState } from 'src/App/store/rootReducer';
import { getPresentRoutes } from './routes';
import type { RouteEntry } from './types';

type Tree = readonly RouteEntry[];

/**
 * The names that lead from the root to a route. Of several routes of that name it takes the one nearest to the
 * place, which is given as such a chain of names too.
 */
export function findRoute(tree: Tree, state: RootState, name: string, place: string[]): string[] | undefined {
  const [here, ...deeper] = place;
  const present = getPresentRoutes(tree, state);
  const children = present.find((route) => route.name === here)?.children;
  const nearby = children && findRoute(children, state, name, deeper);
  if (here && nearby) return [here, ...nearby];

  // Level by level, so that a tab's own screen wins over its copy in a flow.
  const waiting = present.map((route) => ({ route, chain: [route.name] }));
  for (const { route, chain } of waiting) {
    if (route.name === name) return chain;
    for (const child of getPresentRoutes(route.children ?? [], state)) {
      waiting.push({ route: child, chain: [...chain, child.name] });
    }
  }
  return undefined;
}
