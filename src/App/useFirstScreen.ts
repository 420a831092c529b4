import { useEffect, useLayoutEffect, useState } from 'react';
import { prefetch } from 'platform/picture/prefetch';
import { Login } from 'src/Authentication/Navigator';
import logo from 'src/Authentication/assets/logo.webp';
import { Home } from 'src/Dashboard/Navigator';
import { keepSavedBalance } from 'src/Dashboard/store/home/keepSavedBalance';
import { afterStart, holdBackgroundWork, releaseBackgroundWork } from 'src/shared/afterStart';
import { askForRavovozodApp } from 'src/shared/ravovozod/useIsRavovozodAppInstalled';
import { useAppStore } from 'src/shared/store/hooks';
import { sleep } from 'src/utils/sleep';
import { getAppMode } from './navigation/appMode';
import { TabBar } from './navigation/createTabNavigator';
import type { RootState } from './store/rootReducer';

/** An app that starts in the background gets no frames. */
const LONGEST_FRAME_MS = 500;

/** A slow network must not hold the start. */
const LONGEST_WAIT = 500;

let hasLaunchBegun = false;
let hasLaunchEnded = false;

/** Whether the first screen of this run has been drawn, and has stood for a moment. */
export const isLaunchOver = () => hasLaunchEnded;

/** What would move the sign-in's buttons and logo if it came after them. */
const loginParts = {
  preload: () =>
    Promise.race([Promise.allSettled([askForRavovozodApp(), prefetch(logo)]), sleep(LONGEST_WAIT)]),
};

const firstScreens = {
  signedIn: [Home, TabBar],
  signedOut: [Login, loginParts],
  update: [],
  maintenance: [],
};

/** A screen that fails to arrive tries again when it is drawn. */
export const loadFirstScreen = (state: RootState) =>
  Promise.allSettled(firstScreens[getAppMode(state)].map(({ preload }) => preload()));

/**
 * Tells when the first screen can be drawn: once its script is there, it comes in one go with its navigators.
 * The sign-in, and a home that has saved figures to show, are painted before the background work begins. After a
 * failure of drawing it begins at once: saved answers may have caused that, and would stay for good.
 */
export function useFirstScreen(isRouteKnown: boolean): boolean {
  const { dispatch, getState } = useAppStore();
  const [isLoaded, setLoaded] = useState(false);
  const isShown = isLoaded && isRouteKnown;

  // Runs ahead of the effects of the start-up hooks.
  useLayoutEffect(() => {
    const isLaunch = !hasLaunchBegun;
    hasLaunchBegun = true;
    const mode = getAppMode(getState());
    if (!isLaunch) releaseBackgroundWork();
    else if (mode === 'signedOut' || (mode === 'signedIn' && dispatch(keepSavedBalance())))
      holdBackgroundWork();
    void loadFirstScreen(getState()).then(() => setLoaded(true));
  }, [dispatch, getState]);

  useEffect(() => {
    if (!isShown) return;
    requestAnimationFrame(() => setTimeout(releaseBackgroundWork));
    const timer = setTimeout(() => {
      hasLaunchEnded = true;
      releaseBackgroundWork();
    }, LONGEST_FRAME_MS);
    // A sign-in leads on to them, and would show nothing until they have come.
    const callOff = afterStart(() =>
      firstScreens.signedIn.forEach(({ preload }) => preload().catch(() => undefined)),
    );
    return () => {
      clearTimeout(timer);
      callOff();
    };
  }, [isShown]);

  return isShown;
}
