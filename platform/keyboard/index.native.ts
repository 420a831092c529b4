import { useEffect, useState } from 'react';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import { OS } from '../os';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/** Where the keyboard comes or goes without a motion, as for a dialog of the system, Android tells only of the end. */
const moments = OS === 'ios' ? (['Will'] as const) : (['Will', 'Did'] as const);

/** The height of the on-screen keyboard, 0 while it is hidden. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = moments.flatMap((moment) => [
      KeyboardEvents.addListener(`keyboard${moment}Show`, (event) => setHeight(event.height)),
      KeyboardEvents.addListener(`keyboard${moment}Hide`, () => setHeight(0)),
    ]);
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
}
