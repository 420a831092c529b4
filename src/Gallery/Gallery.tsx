import { Suspense, lazy, type ComponentType } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { IntlProvider } from 'react-intl';
import { installFonts } from 'platform/fonts';

void installFonts();

type Section = { default: ComponentType };

// Every file in sections/ is a page of the gallery; a new one joins by itself.
const context = (
  require as unknown as {
    context(
      path: string,
      deep: boolean,
      pattern: RegExp,
      mode: 'lazy',
    ): ((key: string) => Promise<Section>) & {
      keys(): string[];
    };
  }
).context('./sections', false, /\.tsx$/, 'lazy');

const sections = Object.fromEntries(
  context.keys().map((key) => [key.replace(/^\.\/|\.tsx$/g, ''), lazy(() => context(key))]),
);

/** Shows the app's controls in each of their states: "?gallery" lists the pages, "?gallery=Buttons" opens one. */
export function Gallery({ page }: { page: string }) {
  const Page = sections[page];
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.root}>
        <IntlProvider locale="en" defaultLocale="en">
          {Page ? (
            <Suspense fallback={null}>
              <Page />
            </Suspense>
          ) : (
            <ScrollView contentContainerStyle={styles.list}>
              {Object.keys(sections).map((name) => (
                <Pressable key={name} accessibilityRole="link" onPress={() => openPage(name)}>
                  <Text style={styles.link}>{name}</Text>
                </Pressable>
              ))}
            </ScrollView>
          )}
        </IntlProvider>
      </GestureHandlerRootView>
      <View />
    </SafeAreaProvider>
  );
}

const openPage = (name: string) => {
  window.location.search = `?gallery=${name}`;
};

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: 'rgb(10, 5, 28)' },
  list: { padding: 16 },
  link: { color: 'white', fontSize: 16, paddingVertical: 12 },
});
