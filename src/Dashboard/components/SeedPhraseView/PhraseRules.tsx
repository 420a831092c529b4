/*
 * Draws a padlock and a heading, then a card with three rules. The texts come from the caller, the
 * order and the test ids from `rules`; the number in a row picks its subtitle and description out
 * of `texts`.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { PadLock } from './PadLock';

/**
 * Expands to seven keys: `heading`, `subtitle1` to `subtitle3` and `description1` to
 * `description3`. A caller that leaves one out does not compile.
 */
type Texts = Record<'heading' | `${'subtitle' | 'description'}${1 | 2 | 3}`, MessageDescriptor>;

/**
 * `as const` keeps the numbers as the literals 1, 2 and 3; as a plain `number` they could not form
 * a key of `Texts`. Row 2 reads `subtitle2` and `description2`. A fourth rule needs its number in
 * `Texts` as well.
 */
const rules = [
  [1, newSecretPhraseScreen.firstDescription],
  [2, newSecretPhraseScreen.secondDescription],
  [3, newSecretPhraseScreen.thirdDescription],
] as const;

/** What the user must know before a new phrase is shown. */
export const PhraseRules = ({ texts }: { texts: Texts }) => (
  <>
    <View style={styles.header}>
      <PadLock testID={newSecretPhraseScreen.lockIcon} />
      <TextStyles.TitleM role="heading" style={styles.heading} testID={newSecretPhraseScreen.headerText}>
        <FormattedMessage {...texts.heading} />
      </TextStyles.TitleM>
    </View>
    <View style={styles.card}>
      {rules.map(([number, testID]) => (
        <View key={number} style={styles.rule}>
          <TextStyles.CalloutL>
            <FormattedMessage {...texts[`subtitle${number}`]} />
          </TextStyles.CalloutL>
          <TextStyles.BodyS style={styles.description} testID={testID}>
            <FormattedMessage {...texts[`description${number}`]} />
          </TextStyles.BodyS>
        </View>
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: rem(16), paddingBottom: rem(8) },
  heading: { textAlign: 'center' },
  card: { gap: rem(20), padding: rem(20), borderRadius: rem(16), backgroundColor: Colors.white10 },
  rule: { gap: rem(4) },
  description: { color: Colors.white80 },
});
