import { createStackNavigator } from '@react-navigation/stack';
import { useSignedIn } from 'src/shared/hooks/useSignedIn';
import { lazyScreens } from 'src/shared/navigation/lazyScreens';

const signedOutScreens = lazyScreens('Authentication', {
  PhraseSignIn: () => import('src/Authentication/screens/PhraseSignIn'),
});
const signedInScreens = {
  ...lazyScreens('Dashboard', { Wallet: () => import('src/Dashboard/screens/Wallet') }),
  ...lazyScreens('Promos', {
    Promo: () => import('src/Promos/Promo'),
    AboutPromoDiscounts: () => import('src/shared/ui/FeeableAction/Quote/PromoGasFees/AboutPromoDiscounts'),
  }),
};

const Stack = createStackNavigator();

export function Navigator() {
  const screens = Object.entries(useSignedIn() ? signedInScreens : signedOutScreens);
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {screens.map(([name, Screen]) => (
        <Stack.Screen key={name} name={name} component={Screen} />
      ))}
    </Stack.Navigator>
  );
}
