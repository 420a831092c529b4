import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { RootState } from 'src/App/store/rootReducer';

/** The parameters of all routes. Each feature adds its own to the global list, beside its routes. */
export type AppParams = {
  [Name in keyof ReactNavigation.RootParamList]: ReactNavigation.RootParamList[Name];
};
export type RouteName = keyof AppParams;

/** The parameters of a route that holds a navigator: which of its screens to open, or nothing for the first. */
export type Nested<Params extends object> = NavigatorScreenParams<Params> | undefined;

interface PropsOf<Name, Params> {
  route: { key: string; name: Name; params: Params };
  navigation: StackNavigationProp<AppParams>;
}

export type ScreenProps<Name extends RouteName> = PropsOf<Name, AppParams[Name]>;

export type Condition = (state: RootState) => boolean;

interface RouteSettings {
  /** The route exists only while this holds. It leaves its stack the moment it stops to. */
  when?: Condition;
  options?: StackNavigationOptions | ((screen: { route: { params?: object } }) => StackNavigationOptions);
  /** Keeps the app from being reopened here: while the route is in front, or while it is open at all. */
  neverSaved?: 'whileInFront' | 'whileOpen';
}

type RequiredKey<Params> = {
  [Key in keyof Params]-?: object extends Pick<Params, Key> ? never : Key;
}[keyof Params];

/** What a screen of a route is about. Opening the route for another thing gives that a screen of its own. */
type GetId<Params> = (route: { params: Params }) => string;

/** Parameters that name a thing, such as `pollId`: their route has to say whether its open screen may turn to another. */
type ScreenId<Params> =
  Extract<RequiredKey<Params>, 'id' | `${string}Id`> extends never
    ? { getId?: GetId<Params> }
    : { getId: GetId<Params> };

export type Route<Name extends string, Params> = RouteSettings & {
  initialParams?: Partial<Params>;
} & ScreenId<Params> &
  (
    | {
        /** A module that exports the screen under the route's name. Loaded when the route first opens. */
        load: () => Promise<Record<Name, ComponentType<PropsOf<Name, Params>>>>;
      }
    | {
        /** A navigator, or a screen that is at hand. */
        component: ComponentType<PropsOf<Name, Params>> | ComponentType;
      }
  );

/** A name may stand for several routes: the first whose `when` holds is taken. */
export type Routes<Params> = {
  [Name in keyof Params & string]: Route<Name, Params[Name]> | Route<Name, Params[Name]>[];
};

/** A route as navigators and the search for a route read it. */
export interface RouteEntry extends RouteSettings {
  name: string;
  component: ComponentType;
  initialParams?: object;
  getId?: (route: { params: object | undefined }) => string;
  /** Brings the screen's code. */
  preload?: () => Promise<unknown>;
  /** The routes of the navigator that it holds. */
  children?: readonly RouteEntry[];
}

/** A navigator that tells its routes without being mounted. */
export type NavigatorComponent = ComponentType & { routes: readonly RouteEntry[] };

/** A sheet or popup that is no route, and decides by itself when it shows. */
export interface GlobalSheet {
  /** Made with `lazyComponent`. */
  component: ComponentType;
  /** Spares loading it until this has held once. */
  when?: Condition;
  /** It is there for a user who is signed out, and not for one who is signed in. */
  isForSignedOut?: boolean;
}

/** What a feature lays over the whole app. */
export interface FeatureSheets {
  routes?: readonly RouteEntry[];
  global?: readonly GlobalSheet[];
}
