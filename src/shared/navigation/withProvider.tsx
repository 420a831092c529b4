import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useState, type ComponentType } from 'react';
import { Background } from 'src/shared/ui/Background/Background';

/**
 * What every screen of a stack gets around it: a ground of its own, so that the screen beneath doesn't show through
 * while it moves in. The screen that a stack starts with stands on the ground of whatever holds the stack.
 */
export function withProvider<Props extends object>(Screen: ComponentType<Props>): ComponentType<Props> {
  return function StackScreen(props) {
    const navigation = use(NavigationContext);
    const route = use(NavigationRouteContext);
    const [isStart] = useState(() => {
      const state = navigation?.getState();
      return state?.routes[0]?.key === route?.key && state?.routeNames[0] === route?.name;
    });
    return (
      <>
        {!isStart && <Background />}
        <Screen {...props} />
      </>
    );
  };
}
