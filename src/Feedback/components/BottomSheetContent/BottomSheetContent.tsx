import { BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { feedbackCard } from 'src/shared/testIds';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { FeedbackState } from './FeedbackState';
import { InitialState } from './InitialState';
import { SubmittedState } from './SubmittedState';

interface Props {
  onPositiveFeedback: () => void;
  onNegativeFeedback: () => void;
  onSubmit: (text: string) => void;
  onClose: () => void;
}

/** The question, the form for the unhappy, and thanks. */
export function BottomSheetContent({ onPositiveFeedback, onNegativeFeedback, onSubmit, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { snapToIndex } = useBottomSheet();
  const [state, setState] = useState<'initial' | 'feedback' | 'submitted'>('initial');
  const goTo = (next: typeof state) => {
    setState(next);
    // The sheet fits what it shows then.
    snapToIndex(0);
  };

  return (
    <BottomSheetScrollView bounces={false} keyboardShouldPersistTaps="always">
      <View testID={feedbackCard.container} style={[styles.container, { paddingBottom: bottom + rem(16) }]}>
        {state === 'initial' && (
          <InitialState
            onPositivePress={onPositiveFeedback}
            onNegativePress={() => {
              goTo('feedback');
              onNegativeFeedback();
            }}
            onLaterPress={onClose}
          />
        )}
        {state === 'feedback' && (
          <FeedbackState
            onSubmitFeedback={(text) => {
              // A field that goes away doesn't take the keyboard with it on every phone.
              Keyboard.dismiss();
              goTo('submitted');
              onSubmit(text);
            }}
          />
        )}
        {state === 'submitted' && <SubmittedState onClose={onClose} />}
      </View>
      <KeyboardAvoidingView />
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({ container: { paddingHorizontal: rem(16), paddingTop: rem(8) } });
