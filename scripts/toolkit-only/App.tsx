/*
 * A small app that runs storage, state, translation, key derivation and navigation together. On
 * load, the module opens the store, starts restoring its saved state and derives a public key from
 * a fixed phrase. Rendering then waits for the restored state before the navigators appear. Two of
 * these are nested: the outer one shows sheets over the inner stack, which holds the ordinary
 * screens.
 */
import { createBottomSheetNavigator } from '@th3rdwave/react-navigation-bottom-sheet';
import { NavigationContainer, useNavigation, type NavigationProp } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { combineReducers, configureStore, createSlice } from '@reduxjs/toolkit';
import { Suspense, lazy } from 'react';
import { FormattedMessage, IntlProvider } from 'react-intl';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { createMMKV } from 'react-native-mmkv';
import { Provider, useSelector } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import { keyFromPhrase } from './wallet';

const records = createMMKV({ id: 'toolkit' });
/**
 * redux-persist works with promises while MMKV answers at once, so async functions wrap it. A
 * missing key gives null instead of undefined.
 */
const storage = {
  getItem: async (key: string) => records.getString(key) ?? null,
  setItem: async (key: string, text: string) => records.set(key, text),
  removeItem: async (key: string) => records.remove(key),
};

const jars = createSlice({ name: 'jars', initialState: { count: 2 }, reducers: {} });
/**
 * Saved state replaces the initial one on restoring, so the count of 2 holds only until something
 * else has been stored.
 */
const reducer = persistReducer({ key: 'root', storage }, combineReducers({ jars: jars.reducer }));
/**
 * The actions of redux-persist carry functions, which the check for serializable values would
 * report.
 */
const store = configureStore({ reducer, middleware: (defaults) => defaults({ serializableCheck: false }) });
const persistor = persistStore(store);

/**
 * Eleven times "abandon " with its trailing space, then "about", makes a valid phrase of twelve
 * words. It is public, so its key may be shown.
 */
const publicKey = keyFromPhrase(`${'abandon '.repeat(11)}about`)
  .getPublicKey()
  .toString();

/**
 * Both navigators share this list. Home sits in the inner stack, which has no Receive, so that
 * navigation passes up to the sheets.
 */
type Routes = { Home: undefined; Animation: undefined; Main: undefined; Receive: undefined };

function Home() {
  const navigation = useNavigation<NavigationProp<Routes>>();
  // The message picks its plural by this number: 1 gives "1 jar", 2 gives "2 jars".
  const count = useSelector((state: ReturnType<typeof store.getState>) => state.jars.count);
  return (
    <View style={styles.screen}>
      <Text style={styles.text} testID="jars">
        <FormattedMessage
          id="jars"
          defaultMessage="{count, plural, one {# jar} other {# jars}}"
          values={{ count }}
        />
      </Text>
      <Text style={styles.text}>{publicKey}</Text>
      <Pressable onPress={() => navigation.navigate('Receive')}>
        <Text style={styles.text}>Receive</Text>
      </Pressable>
      <Pressable onPress={() => navigation.navigate('Animation')}>
        <Text style={styles.text}>Animation</Text>
      </Pressable>
    </View>
  );
}

// The browser downloads this screen and the player when the route opens.
const Animation = lazy(() => import('./Animation'));

const Stack = createStackNavigator<Routes>();
/**
 * The layout puts a Suspense boundary around each screen, so a lazy one stays blank while it loads
 * and the rest of the stack remains.
 */
const Main = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false, animation: 'slide_from_right' }}
    screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
  >
    <Stack.Screen name="Home" component={Home} />
    <Stack.Screen name="Animation" component={Animation} />
  </Stack.Navigator>
);

/**
 * This navigator takes its first screen as the content underneath and shows later ones as sheets,
 * so Main must stay first.
 */
const Sheets = createBottomSheetNavigator<Routes>();
const Receive = () => <Text>Your address</Text>;

/**
 * The gate needs the store's provider above it and renders nothing until restoring ends. Sheets
 * are dragged, which needs the gesture root around everything.
 */
export function App() {
  return (
    <GestureHandlerRootView style={styles.screen}>
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <IntlProvider locale="en">
            <NavigationContainer>
              <Sheets.Navigator screenOptions={{ snapPoints: ['40%'], enableDynamicSizing: false }}>
                <Sheets.Screen name="Main" component={Main} />
                <Sheets.Screen name="Receive" component={Receive} />
              </Sheets.Navigator>
            </NavigationContainer>
          </IntlProvider>
        </PersistGate>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#0A051C' },
  text: { color: 'white', padding: 12 },
});
