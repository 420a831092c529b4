import { useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TextInput, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFrameSize } from 'platform/frame';
import { textAlign } from 'platform/textAlign';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, cfs, rem } from 'src/shared/design';
import { useFocusHandler } from 'src/shared/hooks/useFocusHandler';
import { useAppSelector } from 'src/shared/store/hooks';
import { feedbackCard } from 'src/shared/testIds';
import { entrance } from 'src/shared/ui/motion';
import { phoneLikeField } from 'src/shared/ui/phoneLikeField';
import { getFeedbackText } from '../../store/feedbackSelectors';
import { Card } from './Card';

const messages = {
  title: {
    id: 'Feedback.components.BottomSheetContent.FeedbackState.title',
    defaultMessage: 'How can we improve your experience?',
  },
  feedbackPlaceholder: {
    id: 'Feedback.components.BottomSheetContent.FeedbackState.feedbackPlaceholder',
    defaultMessage: 'Write your feedback here',
  },
  writeActionText: {
    id: 'Feedback.components.BottomSheetContent.FeedbackState.writeActionText',
    defaultMessage: 'Write your feedback',
  },
  submitActionText: {
    id: 'Feedback.components.BottomSheetContent.FeedbackState.submitActionText',
    defaultMessage: 'Submit your feedback',
  },
};

const LONGEST = 500;

/** What the unhappy would like to tell us. The text is sent as it was typed. */
export function FeedbackState({ onSubmitFeedback }: { onSubmitFeedback: (text: string) => void }) {
  const { formatMessage } = useIntl();
  const { height } = useFrameSize();
  const keptText = useAppSelector(getFeedbackText);
  const text = useRef(keptText);
  const [isEmpty, setEmpty] = useState(keptText.length === 0);
  const { textInputRef, autoFocus } = useFocusHandler(true);

  const change = (next: string) => {
    text.current = next;
    setEmpty(next.length === 0);
  };

  return (
    <Card
      headTestID={feedbackCard.titleContainer}
      head={
        <TextStyles.TitleM role="heading" style={styles.centred} testID={feedbackCard.feedbackTitle}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleM>
      }
    >
      <View style={styles.form}>
        <TextInput
          ref={textInputRef}
          autoFocus={autoFocus}
          defaultValue={keptText}
          onChangeText={change}
          multiline
          maxLength={LONGEST}
          returnKeyType="go"
          enablesReturnKeyAutomatically
          aria-label={formatMessage(messages.title)}
          placeholder={formatMessage(messages.feedbackPlaceholder)}
          placeholderTextColor={Colors.white60}
          selectionColor={Colors.pink}
          testID={feedbackCard.input}
          style={[styles.field, { maxHeight: rem(0.2 * height) }]}
        />
        <Animated.View key={String(isEmpty)} style={entrance({ duration: 250 })}>
          <Button
            color={isEmpty ? ButtonColor.SEMIWHITE : ButtonColor.COLOURED}
            borderRadius={ButtonBorderRadius.ROUNDED_16}
            disabled={isEmpty}
            onPress={() => onSubmitFeedback(text.current)}
            testID={isEmpty ? feedbackCard.inactiveButton : feedbackCard.activeButton}
          >
            <FormattedMessage {...(isEmpty ? messages.writeActionText : messages.submitActionText)} />
          </Button>
        </Animated.View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  form: { gap: rem(16), padding: rem(16), backgroundColor: Colors.white10 },
  field: {
    minHeight: rem(96),
    padding: rem(16),
    borderRadius: rem(12),
    color: Colors.white,
    backgroundColor: Colors.darkPurple60,
    ...TextStyles.RegularFont,
    fontSize: cfs(16),
    lineHeight: cfs(22),
    textAlignVertical: 'top',
    ...textAlign.start,
    ...phoneLikeField,
  },
});
