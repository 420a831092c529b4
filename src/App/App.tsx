import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { useRef } from 'react';
import { enableFreeze } from 'react-native-screens';
import { crashReporter } from 'platform/crashReporter';
import { locales } from 'platform/locales';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { navigationRef } from 'src/shared/navigation/appNavigation';
import { Configurators } from './Configurators';
import { createAppComponent } from './createAppComponent';
import { GlobalSheets } from './navigation/GlobalSheets';
import { NavigationTheme } from './navigation/NavigationTheme';
import { Navigator } from './navigation/Navigator';
import { offerNavigation } from './navigation/offerNavigation';
import { useStateRestoration } from './navigation/useStateRestoration';

// Screens that are not in view do not redraw.
enableFreeze(true);

function Application() {
  const { isNavigationReady, initialNavigationState, persistState } = useStateRestoration();
  const previousRouteName = useRef('');
  const getRouteName = () => (navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : '');

  const enterScreen = (name: string) => {
    previousRouteName.current = name;
    crashReporter.setScreen(name);
  };

  const onReady = () => {
    enterScreen(getRouteName());
    persistState(navigationRef.getRootState());
    offerNavigation();
  };

  const onStateChange = (state: NavigationState | undefined) => {
    persistState(state);
    const name = getRouteName();
    if (name === previousRouteName.current) return;
    analytics.trackEvent(event.SCREEN_VIEWED, {
      prev_screen_name: previousRouteName.current,
      screen_name: name,
    });
    enterScreen(name);
  };

  return (
    <>
      <Configurators />
      {isNavigationReady && (
        <NavigationContainer
          ref={navigationRef}
          direction={locales.isRTL() ? 'rtl' : 'ltr'}
          initialState={initialNavigationState}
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
        </NavigationContainer>
      )}
    </>
  );
}

const DOCUMENT_TITLE = { enabled: false };

export const App = createAppComponent(Application);
