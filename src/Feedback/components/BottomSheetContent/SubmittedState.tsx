import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, ButtonType, Colors, TextStyles, rem } from 'src/shared/design';
import { ThumbsUp } from 'src/shared/ui/ThumbsUp';

const messages = {
  title: {
    id: 'Feedback.components.BottomSheetContent.SubmittedState.title',
    defaultMessage: 'Thank you for submitting your feedback',
  },
  description: {
    id: 'Feedback.components.BottomSheetContent.SubmittedState.description',
    defaultMessage: "We'll make sure it doesn't get lost in our inbox",
  },
  closeAction: {
    id: 'Feedback.components.BottomSheetContent.SubmittedState.closeAction',
    defaultMessage: 'Close',
  },
};

export const SubmittedState = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.column}>
    <View style={styles.card}>
      <TextStyles.TitleM role="heading" style={styles.centred}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleM>
      <TextStyles.BodyM style={[styles.centred, styles.faint]}>
        <FormattedMessage {...messages.description} />
      </TextStyles.BodyM>
    </View>
    <ThumbsUp size={rem(166)} />
    <Button type={ButtonType.SECONDARY} color={ButtonColor.WHITE} onPress={onClose} style={styles.action}>
      <FormattedMessage {...messages.closeAction} />
    </Button>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(24) },
  card: {
    alignSelf: 'stretch',
    gap: rem(8),
    padding: rem(24),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white80 },
  action: { alignSelf: 'stretch' },
});
