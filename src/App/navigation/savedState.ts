import type { NavigationState, PartialState } from '@react-navigation/native';
import { withoutSecrets } from 'src/shared/links/withoutSecrets';
import { getFocusedChain } from 'src/shared/navigation/appNavigation';
import { unsavedRoutes } from 'src/shared/navigation/routes';

export type State = NavigationState | PartialState<NavigationState>;

/** The parameters by which a route tells the navigator in it what to open. */
const NESTING = ['screen', 'params', 'state', 'initial', 'pop', 'merge', 'path'];

/** What a screen has opened or shown once, as it appeared. */
const SPENT = ['popupType', 'error'];

const SECRET_NAME = /^pk$|phrase|mnemonic|(secret|private)_?key/i;
/** A private key in base58, or twelve plain words and more. */
const SECRET_TEXT = /[1-9A-HJ-NP-Za-km-z]{86}|^\s*([a-z]{3,8}\s+){11,}[a-z]{3,8}\s*$/;

function without(names: string[], params: object | undefined): object | undefined {
  const own = Object.entries(params ?? {}).filter(([name]) => !names.includes(name));
  return own.length > 0 ? Object.fromEntries(own) : undefined;
}

export const withoutNesting = (params: object | undefined) => without(NESTING, params);

/** The text to save for a state; nothing for one that the app must not be reopened in, or that holds a secret. */
export function serializeState(state: State): string | undefined {
  const settled = settle(state);
  // A sheet doesn't take the screen under it out of sight.
  const inFront = [...getFocusedChain(state), ...getFocusedChain({ ...state, index: 0 })];
  if (inFront.some((name) => unsavedRoutes.has(name)) || mustNotBeSaved(settled)) return undefined;
  return JSON.stringify(settled);
}

/** What a navigator or a screen was told to open, it has opened. Restored, that order would be carried out again. */
const settle = (state: State): State =>
  ({
    ...state,
    routes: state.routes.map((route) =>
      route.state
        ? { ...route, params: withoutNesting(route.params), state: settle(route.state) }
        : { ...route, params: without(SPENT, route.params) },
    ),
  }) as State;

const mustNotBeSaved = (state: State): boolean =>
  state.routes.some(
    ({ name, params, path, state: inner }) =>
      unsavedRoutes.get(name) === 'whileOpen' ||
      holdsSecret([params, path]) ||
      (inner && mustNotBeSaved(inner)),
  );

function holdsSecret(value: unknown): boolean {
  if (typeof value === 'string') return SECRET_TEXT.test(value) || withoutSecrets(value) !== value;
  if (typeof value !== 'object' || value === null) return false;
  return Object.entries(value).some(
    ([name, inner]) => (inner && SECRET_NAME.test(name)) || holdsSecret(inner),
  );
}
