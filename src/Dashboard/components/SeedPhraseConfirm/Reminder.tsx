/*
 * Draws a box with an icon, a heading and two paragraphs that remind the user how to treat a
 * phrase. Icon and texts come from the caller.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { boldChunk } from 'src/shared/ui/chunk';

/**
 * An object with further messages fits too, so a popup can pass its whole set. Only
 * `warningDescription2` is formatted with a value for `Bold`, so that tag belongs in no other text
 * here.
 */
type Texts = Record<'warningHeading' | 'warningDescription1' | 'warningDescription2', MessageDescriptor>;

/** What the user is to remember of a phrase that now counts. */
export const Reminder = ({ icon, texts }: { icon: ReactNode; texts: Texts }) => (
  <View style={styles.box}>
    <View style={styles.header}>
      {icon}
      <TextStyles.CalloutL>
        <FormattedMessage {...texts.warningHeading} />
      </TextStyles.CalloutL>
    </View>
    <TextStyles.BodyM>
      <FormattedMessage {...texts.warningDescription1} />
    </TextStyles.BodyM>
    <TextStyles.BodyM>
      <FormattedMessage {...texts.warningDescription2} values={{ Bold: boldChunk }} />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  box: { gap: rem(8), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.darkPurple60 },
  header: { flexDirection: 'row', alignItems: 'center', gap: rem(10) },
});
