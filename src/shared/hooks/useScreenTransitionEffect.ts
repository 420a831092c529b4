import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { EffectCallback } from 'react';
import { useLatest } from './useLatest';
import { useMount } from './useMount';

const moments = ['onTransitionStart', 'onTransitionEnd', 'onFocus'] as const;
type Moment = (typeof moments)[number];

/** A transition whose end has not been reported by then is over. */
const LONGEST_TRANSITION = 600;

/** Screens whose opening has been told to their components. */
const openedScreens = new WeakSet<object>();

/**
 * Runs work when the screen gains focus, or starts or ends its opening transition. What a callback returns runs before
 * its next call and on unmount, that of `onFocus` also on blur.
 */
export function useScreenTransitionEffect(options: Partial<Record<Moment, EffectCallback>>): void {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const latest = useLatest(options);

  useMount(() => {
    const cleanUps = new Map<Moment, ReturnType<EffectCallback>>();
    let endByClock: ReturnType<typeof setTimeout> | undefined;
    let hasEndedByClock = false;
    let isCovered = false;

    const cleanUp = (moment: Moment) => {
      const pending = cleanUps.get(moment);
      if (typeof pending === 'function') pending();
      cleanUps.set(moment, undefined);
    };
    const run = (moment: Moment) => {
      cleanUp(moment);
      cleanUps.set(moment, latest.current[moment]?.());
    };
    const end = () => {
      clearTimeout(endByClock);
      endByClock = undefined;
      if (!hasEndedByClock && navigation.isFocused()) run('onTransitionEnd');
      hasEndedByClock = false;
    };
    const start = () => {
      const isUnderWay = endByClock !== undefined;
      if (isUnderWay || !navigation.isFocused()) return;
      run('onTransitionStart');
      hasEndedByClock = false;
      endByClock = setTimeout(() => {
        end();
        hasEndedByClock = true;
      }, LONGEST_TRANSITION);
    };

    // The transitions of tabs carry no data.
    const subscriptions = [
      navigation.addListener('transitionStart', ({ data }) => !data?.closing && start()),
      navigation.addListener('transitionEnd', ({ data }) => !data?.closing && end()),
      navigation.addListener('focus', () => {
        run('onFocus');
        // The stack tells of a closing transition only to the screen that leaves, not to the one that comes back into view.
        if (isCovered) start();
        isCovered = false;
      }),
      navigation.addListener('blur', () => {
        cleanUp('onFocus');
        const { routes, index } = navigation.getState();
        isCovered = routes[index]?.key !== key;
      }),
    ];

    // A screen that is downloaded first, or opens without an animation, comes too late for its own events.
    const catchUp = () => {
      openedScreens.add(navigation);
      if (!navigation.isFocused()) return;
      if (!cleanUps.has('onFocus')) run('onFocus');
      if (!cleanUps.has('onTransitionStart') && !cleanUps.has('onTransitionEnd')) start();
    };
    const catchingUp = openedScreens.has(navigation) ? undefined : setTimeout(catchUp);

    return () => {
      clearTimeout(catchingUp);
      clearTimeout(endByClock);
      subscriptions.forEach((unsubscribe) => unsubscribe());
      moments.forEach(cleanUp);
    };
  });
}
