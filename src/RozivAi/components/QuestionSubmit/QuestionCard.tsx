/*
 * Shows the question in a card with a caption, a scrolling text and a pencil button below it. It
 * keeps no state: the parent owns the text, decides when editing is barred and acts on the press.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';

/**
 * `edit` isn't drawn: it is what a screen reader says for the button, which holds just an icon.
 */
const messages = {
  title: { id: 'RozivAi.components.QuestionSubmit.QuestionCard.title', defaultMessage: 'Question' },
  edit: { id: 'RozivAi.components.QuestionSubmit.QuestionCard.edit', defaultMessage: 'Edit' },
};

interface Props {
  text: string;
  /**
   * Bars the press and dims the pencil to 0.4; the text can still be scrolled.
   */
  disabled: boolean;
  onEditClick: () => void;
  style?: StyleProp<ViewStyle>;
}

export const QuestionCard = ({ text, disabled, onEditClick, style }: Props) => (
  <View style={[styles.card, style]}>
    <TextStyles.CalloutM style={styles.caption}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
    <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false} style={styles.text}>
      <TextStyles.BodyL>{text}</TextStyles.BodyL>
    </ScrollView>
    <TouchableOpacity
      role="button"
      aria-label={useIntl().formatMessage(messages.edit)}
      disabled={disabled}
      onPress={onEditClick}
      style={[styles.edit, disabled && styles.faint]}
    >
      <Icon type={IconType.PENCIL} />
    </TouchableOpacity>
  </View>
);

/**
 * The text takes the height left between caption and button, so the card needs a bounded height
 * from `style` or its parent. Without one, `flex: 1` has no spare room to share out.
 */
const styles = StyleSheet.create({
  card: {
    gap: rem(8),
    padding: rem(16),
    borderRadius: rem(20),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.white5,
  },
  caption: { color: Colors.white60 },
  text: { flex: 1 },
  edit: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(44),
    height: rem(44),
    borderRadius: rem(14),
    backgroundColor: Colors.white10,
  },
  faint: { opacity: 0.4 },
});
