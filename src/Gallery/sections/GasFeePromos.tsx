/*
 * Runs the promo screens in a small navigator of their own, with the flags, toasts and portal they
 * are wrapped in here. The start page has a button for each of the two screens and reaches them by
 * route name.
 */
import { PortalHost, PortalProvider } from '@gorhom/portal';
import {
  NavigationContainer,
  useNavigation,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppFrame } from 'platform/frame';
import { Promo } from 'src/Promos/Promo';
import { Button } from 'src/shared/design';
import { ToastProvider, ToastsContainer } from 'src/shared/toasts';
import { AboutPromoDiscounts } from 'src/shared/ui/FeeableAction/Quote/PromoGasFees/AboutPromoDiscounts';
import { FeatureFlags } from '../FeatureFlags';
import { Page } from '../Shelf';

const Stack = createStackNavigator();

function Start() {
  // ParamListBase accepts any route name, so the compiler won't catch a name that differs from
  // those registered in GasFeePromos.
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <Page>
      <Button onPress={() => navigate('Promo')}>Open the gift</Button>
      <Button onPress={() => navigate('AboutPromoDiscounts')}>What are promos?</Button>
    </Page>
  );
}

export default function GasFeePromos() {
  // The portal host sits inside the navigation container, so what is sent to it can still read
  // that container's context. Turning documentTitle off keeps the navigator from renaming the
  // browser page.
  return (
    <FeatureFlags>
      <AppFrame>
        <ToastProvider>
          <PortalProvider>
            <NavigationContainer documentTitle={{ enabled: false }}>
              <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
                <Stack.Screen name="Start" component={Start} />
                <Stack.Screen name="Promo" component={Promo} />
                <Stack.Screen name="AboutPromoDiscounts" component={AboutPromoDiscounts} />
              </Stack.Navigator>
              <PortalHost name="Root" />
            </NavigationContainer>
          </PortalProvider>
          <ToastsContainer.Top />
        </ToastProvider>
      </AppFrame>
    </FeatureFlags>
  );
}
