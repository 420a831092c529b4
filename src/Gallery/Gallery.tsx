/*
 * Turns each `.tsx` file directly inside `sections/` into a page that is loaded on first use, and
 * shows the one named by `page`. A name that matches no file leads to the list of pages. Pressing
 * an entry there changes the address's query, which loads the document again with the new name.
 */
import { Suspense, lazy, type ComponentType } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { IntlProvider } from 'react-intl';
import { touchReach } from 'libs/design-kit/touchReach';
import { installFonts } from 'platform/fonts';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { Page } from './Shelf';

// The promise is dropped on purpose: the gallery renders without waiting for the fonts.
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

/**
 * './Buttons.tsx' becomes the name 'Buttons'. `lazy` has to run here, once per file: called during
 * a render it would make a new component type each time, and React would remount the page.
 */
const sections = Object.fromEntries(
  context.keys().map((key) => [key.replace(/^\.\/|\.tsx$/g, ''), lazy(() => context(key))]),
);

/** Shows the app's controls in each of their states: "?gallery" lists the pages, "?gallery=Buttons" opens one. */
export function Gallery({ page }: { page: string }) {
  // A bare "?gallery" gives an empty name, which finds no section and so opens the list.
  const Section = sections[page] ?? Contents;
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.root}>
        <IntlProvider locale="en" defaultLocale="en">
          <Suspense fallback={null}>
            <Section />
          </Suspense>
        </IntlProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const Contents = () => (
  <Page>
    <TextStyles.TitleL>Gallery</TextStyles.TitleL>
    {Object.keys(sections).map((name) => (
      <Pressable
        key={name}
        onPress={() => openPage(name)}
        role="link"
        style={[styles.link, touchReach(rem(8))]}
      >
        <TextStyles.BodyL>{name}</TextStyles.BodyL>
        <Icon color={Colors.white60} type={IconType.CHEVERON_RIGHT} />
      </Pressable>
    ))}
  </Page>
);

const openPage = (name: string) => {
  window.location.search = `?gallery=${name}`;
};

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.darkPurple },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rem(8) },
});
