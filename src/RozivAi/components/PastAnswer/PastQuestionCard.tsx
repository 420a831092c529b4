/*
 * Shows an earlier question in a card, below a caption, in a scroll view of its own. The text is
 * drawn in one of two ways: a read-only input on iOS, selectable text elsewhere. Both use the same
 * pink for the selection.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, TextInput, View, type StyleProp, type ViewStyle } from 'react-native';
import { OS } from 'platform/os';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { fieldText } from '../fieldText';

const messages = {
  title: { id: 'RozivAi.components.PastAnswer.PastQuestionCard.title', defaultMessage: 'Your uestion' },
};

/** A question whose text can be selected, to be asked in other words. */
export const PastQuestionCard = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>
    <TextStyles.CalloutM style={styles.caption}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
    <ScrollView style={styles.text}>
      {OS === 'ios' ? (
        // Of a plain text an iPhone selects only the whole.
        <TextInput
          readOnly
          multiline
          scrollEnabled={false}
          value={text}
          selectionColor={Colors.pink}
          style={styles.field}
        />
      ) : (
        <TextStyles.BodyL selectable selectionColor={Colors.pink}>
          {text}
        </TextStyles.BodyL>
      )}
    </ScrollView>
  </View>
);

/**
 * The card may shrink when its parent is short, and the text then scrolls inside it; `flexGrow: 0`
 * keeps a short question from stretching the scroll view. `fieldText` and the zero padding bring
 * the iOS input in line with the `BodyL` of the other branch.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    gap: rem(8),
    padding: rem(16),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  caption: { color: Colors.white60 },
  text: { flexGrow: 0 },
  field: { ...fieldText, padding: 0 },
});
