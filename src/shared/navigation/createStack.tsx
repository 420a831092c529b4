import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { memo } from 'react';
import { defineRoutes, usePresentRoutes } from './routes';
import type { NavigatorComponent, Routes } from './types';
import { withProvider } from './withProvider';

const Stack = createStackNavigator();

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  // Or a browser would let a long screen grow past the frame instead of scrolling it.
  cardStyle: { flex: 1, overflow: 'hidden' },
};

/** A stack of a feature's screens. The first route is the initial one. */
export function createStack<Params>(feature: string, table: Routes<Params>): NavigatorComponent {
  const routes = defineRoutes(feature, table).map((route) => ({
    ...route,
    component: withProvider(route.component),
  }));

  function Navigator() {
    const present = usePresentRoutes(routes);
    return (
      <Stack.Navigator screenOptions={screenOptions}>
        {present.map(({ name, component, options, initialParams }) => (
          <Stack.Screen key={name} {...{ name, component, options, initialParams }} />
        ))}
      </Stack.Navigator>
    );
  }

  // A navigator has no use for the route that holds it, and is not drawn again when that changes.
  return Object.assign(
    memo(Navigator, () => true),
    { routes },
  );
}
