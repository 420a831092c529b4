import { AppRegistry } from 'react-native';
import type { RegisterApp } from './types';

/**
 * React would carry each of these along the hundreds of components around a finger, twice, and find no handler: presses
 * and gestures listen to the page itself. A lint rule keeps the props of these events out of the views.
 */
const UNUSED_EVENTS = /pointer|^touch|^scrollend$|^mouse(move|over|out)$/;

const stopBubbling = (event: Event) => event.stopPropagation();

/**
 * The toolkit takes a leaving view out of the page when its animation ends. The end of an animation within the view
 * would bubble up and have it taken out twice, which fails.
 */
const keepAnimationEndsApart = () =>
  document.addEventListener(
    'animationstart',
    ({ target }) => target?.addEventListener('animationend', stopBubbling, { once: true }),
    true,
  );

/** A browser has nobody who starts the app: it starts at once. */
export const registerApp: RegisterApp = (name, getComponent) => {
  const rootTag = document.getElementById('root')!;
  const listen = rootTag.addEventListener.bind(rootTag);
  rootTag.addEventListener = (...[type, ...rest]: Parameters<typeof listen>) => {
    if (!UNUSED_EVENTS.test(type)) listen(type, ...rest);
  };
  keepAnimationEndsApart();
  AppRegistry.registerComponent(name, getComponent);
  AppRegistry.runApplication(name, { rootTag });
  Reflect.deleteProperty(rootTag, 'addEventListener');
};
