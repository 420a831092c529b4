import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import {
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { useRef } from 'react';
import { enableFreeze } from 'react-native-screens';
import { crashReporter } from 'platform/crashReporter';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/appEvents';
import { Configurators } from './Configurators';
import { createAppComponent } from './createAppComponent';
import { NavigationTheme } from './navigation/NavigationTheme';
import { Navigator } from './navigation/Navigator';
import { offerNavigation } from './navigation/offerNavigation';
import { useStateRestoration } from './navigation/useStateRestoration';

// Screens that are not in view do not redraw.
enableFreeze(true);

function Application() {
  const { isNavigationReady, initialNavigationState, persistState } = useStateRestoration();
  const navigation = useNavigationContainerRef<ParamListBase>();
  const previousRouteName = useRef('');
  const getRouteName = () => (navigation.isReady() ? (navigation.getCurrentRoute()?.name ?? '') : '');

  const enterScreen = (name: string) => {
    previousRouteName.current = name;
    crashReporter.setScreen(name);
  };

  const onReady = () => {
    enterScreen(getRouteName());
    persistState(navigation.getRootState());
    offerNavigation(navigation);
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
          ref={navigation}
          initialState={initialNavigationState}
          theme={NavigationTheme}
          documentTitle={DOCUMENT_TITLE}
          navigationInChildEnabled
          onReady={onReady}
          onStateChange={onStateChange}
        >
          <BottomSheetModalProvider>
            <Navigator />
            <PortalHost name="Root" />
          </BottomSheetModalProvider>
        </NavigationContainer>
      )}
    </>
  );
}

const DOCUMENT_TITLE = { enabled: false };

export const App = createAppComponent(Application);
