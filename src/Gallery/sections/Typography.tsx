/*
 * Renders a sample of each text style from the app's design layer and from the kit beneath it, by
 * walking over the exported objects. Entries that are components get a named sample line with
 * amounts and currency symbols. The app's entries that are plain style objects go to a shelf of
 * their own, applied to a body text.
 */
import { StyleSheet, View } from 'react-native';
import type { TextStyleComponent } from 'libs/design-kit/createTextStyle';
import { TextStyles as KitTextStyles } from 'libs/design-kit/TextStyles';
import { StepsSymbol, RozivSymbol } from 'src/localisation/richTextElements';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Page, Shelf } from '../Shelf';

/**
 * Both exports mix components with plain style objects, so the entries have to be told apart at
 * run time.
 */
type Styles = Record<string, TextStyleComponent | object>;

/**
 * Anything that isn't a function is taken for a style object. As a type guard, it lets the callers
 * use the entry as a component in one branch and as a style in the other.
 */
const isTextStyle = (entry: TextStyleComponent | object): entry is TextStyleComponent =>
  typeof entry === 'function';

/** Every text style of both design layers, as amounts are written. */
export default function Typography() {
  // The faces shelf is the reverse of the samples: it skips components and keeps objects. It
  // covers the app's layer only, so plain objects in the kit aren't shown.
  return (
    <Page>
      <Shelf title="App styles">
        <Samples of={TextStyles} />
      </Shelf>
      <Shelf title="Kit styles">
        <Samples of={KitTextStyles} />
      </Shelf>
      <Shelf title="Faces">
        {Object.entries(TextStyles).map(([name, face]) =>
          isTextStyle(face) ? null : (
            <TextStyles.BodyL key={name} style={face}>
              {name} 0O 1,234.56 áçñß
            </TextStyles.BodyL>
          ),
        )}
      </Shelf>
    </Page>
  );
}

/**
 * Defined after the page that uses it, which works because it is read only at render, when the
 * module has finished loading. The entry is bound to a capitalised name, since JSX would take a
 * lowercase one for a built-in element. Samples keep to one line, so a wide style is cut off and
 * not wrapped.
 */
const Samples = ({ of }: { of: Styles }) =>
  Object.entries(of).map(([name, Style]) =>
    isTextStyle(Style) ? (
      <View key={name} style={styles.sample}>
        <TextStyles.Footnote style={styles.name}>{name}</TextStyles.Footnote>
        <Style numberOfLines={1}>
          <RozivSymbol />
          1,234.56 <StepsSymbol />
          8,075
        </Style>
      </View>
    ) : null,
  );

const styles = StyleSheet.create({
  sample: { borderBottomWidth: 1, borderColor: Colors.white10, paddingBottom: rem(4) },
  name: { color: Colors.white60 },
});
