/*
 * Draws the root of the app: a screen lock around the background work and, once everything needed
 * is ready, the navigation with its sheets and notifications. Saved state and links are read
 * first, and together they decide when the navigation may mount and where it starts. From then on
 * the container reports each change of state, which is saved and, if the route's name differs,
 * passed on to analytics and the crash reporter. The name of the last route is the state that
 * these handlers share.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useRef } from 'react';
import { enableFreeze } from 'react-native-screens';
import { crashReporter } from 'platform/crashReporter';
// Loading it offers the control setDeviceAuthentication from the start, also where no screen lock is in use.
import 'platform/deviceAuthentication';
import { locales } from 'platform/locales';
import { RootErrorPresenter } from 'src/AppError/components/RootErrorPresenter';
import { AppUpdateNotification } from 'src/AppUpdate/components/AppUpdateNotification';
import { MaintenanceNotification } from 'src/Maintenance/components/MaintenanceNotification';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { followContainer, navigationRef } from 'src/shared/navigation/appNavigation';
import { openWaiting } from 'src/shared/navigation/openSheets';
import { getCurrentRouteName } from 'src/shared/navigation/useCurrentRouteName';
import { ScreenLock } from 'src/shared/ui/ScreenLock';
import { Configurators } from './Configurators';
import { createAppComponent } from './createAppComponent';
import { useLinking } from './links/useLinking';
import { GlobalSheets } from './navigation/GlobalSheets';
import { NavigationTheme } from './navigation/NavigationTheme';
import { Navigator } from './navigation/Navigator';
import { offerNavigation } from './navigation/offerNavigation';
import { useStateRestoration } from './navigation/useStateRestoration';
import { loadFirstScreen, useFirstScreen } from './useFirstScreen';

// Screens that are not in view do not redraw.
enableFreeze(true);

/**
 * The container reads its initial state only when it mounts, so it must not appear before both
 * sources are ready: a link or saved state that came later would be ignored. Configurators stands
 * outside that condition and starts its work earlier.
 */
function Application() {
  const { isNavigationReady, initialNavigationState, persistState } = useStateRestoration();
  const { isLinkingReady, initialLinkState } = useLinking();
  const isShown = useFirstScreen(isNavigationReady && isLinkingReady);
  // A ref and not state: a change of route needs no redraw from here, and the handlers read the
  // newest name.
  const previousRouteName = useRef('');

  const enterScreen = (name: string) => {
    previousRouteName.current = name;
    crashReporter.setScreen(name);
  };

  // The container doesn't report its initial state as a change, so that state is saved here.
  // Noting the name now keeps the first SCREEN_VIEWED from having an empty previous name. The
  // first screen itself sends no such event from here.
  const onReady = () => {
    enterScreen(getCurrentRouteName() ?? '');
    persistState(navigationRef.getRootState());
    offerNavigation();
    openWaiting();
  };

  const onStateChange = (state: NavigationState | undefined) => {
    // Saved before the comparison of names, since a state can change while the route's name stays,
    // for example through new parameters.
    persistState(state);
    const name = getCurrentRouteName() ?? '';
    if (name === previousRouteName.current) return;
    // Must come before enterScreen, which overwrites the previous name. Going from Home to Login
    // sends "Home" and "Login", and only then does the ref hold "Login".
    analytics.trackEvent(event.SCREEN_VIEWED, {
      prev_screen_name: previousRouteName.current,
      screen_name: name,
    });
    enterScreen(name);
  };

  // A state from a link wins over the restored one, which is used only when the link gives null or
  // undefined.
  return (
    <ScreenLock>
      <Configurators />
      {isShown && (
        <NavigationContainer
          ref={followContainer}
          direction={locales.isRTL() ? 'rtl' : 'ltr'}
          initialState={initialLinkState ?? initialNavigationState}
          theme={NavigationTheme}
          documentTitle={DOCUMENT_TITLE}
          navigationInChildEnabled
          onReady={onReady}
          onStateChange={onStateChange}
        >
          <BottomSheetModalProvider>
            <Navigator />
            <GlobalSheets />
            <PortalHost name="Root" />
          </BottomSheetModalProvider>
          <AppUpdateNotification />
          <MaintenanceNotification />
          <RootErrorPresenter />
        </NavigationContainer>
      )}
    </ScreenLock>
  );
}

/**
 * Keeps the container from writing route names into the browser's title. Being outside the
 * component, it is the same object at every redraw.
 */
const DOCUMENT_TITLE = { enabled: false };

// The first screen's script arrives while the ground under it is drawn.
export const App = createAppComponent(Application, loadFirstScreen);
