/*
 * Wraps a multiline input that keeps the raw text and reports an answer made from it by
 * `toCommentAnswer`. Typing in the focused field reports nothing; leaving it submits the answer,
 * and a change without focus is submitted at once. The look of the input follows from text, focus
 * and answer, so an error shows only after the field is left.
 */
import { useRef, useState } from 'react';
import type { StyleProp, TextInput as Field, ViewStyle } from 'react-native';
import { Colors } from 'src/shared/design';
import { useLeavingWithKeyboard } from 'src/shared/hooks/useLeavingWithKeyboard';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { TextInput, TextInputState } from 'src/shared/ui/TextInput';
import { toCommentAnswer } from './answerTexts';

const messages = {
  error: { id: 'Dashboard.components.Topic.CommentField.error', defaultMessage: 'Empty comment' },
};

const maxLength = featureFlag('feature_crowdsource_comment_max_length', 1000);

interface Props {
  /** What is asked. */
  question: string;
  /** Called with the answer whenever the field is left. */
  onSubmit: (value: string) => void;
  style?: StyleProp<ViewStyle>;
}

export function CommentField({ question, onSubmit, style }: Props) {
  const field = useRef<Field>(null);
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  useLeavingWithKeyboard(field);
  const answer = toCommentAnswer(text);
  // True for text that yields no answer once the field is left. If '   ' gives '', it counts as
  // blank; a field with no text at all does not and stays `EMPTY`.
  const isBlank = !isFocused && text !== '' && answer === '';
  const state = !text
    ? TextInputState.EMPTY
    : isFocused
      ? TextInputState.DEFAULT
      : isBlank
        ? TextInputState.ERROR
        : TextInputState.SUCCESS;

  return (
    <TextInput
      ref={field}
      aria-label={question}
      multiline
      state={state}
      value={text}
      onChangeText={(typed) => {
        // `typed` is converted afresh below, as `answer` still belongs to the text before this
        // change.
        setText(typed);
        // The cross that clears the text takes no focus.
        if (!isFocused) onSubmit(toCommentAnswer(typed));
      }}
      onFocus={() => setFocused(true)}
      onBlur={() => {
        setFocused(false);
        onSubmit(answer);
      }}
      maxLength={useFeatureFlag(maxLength)}
      autoCapitalize="sentences"
      autoCorrect
      returnKeyType="done"
      contextMenuHidden
      placeholderTextColor={Colors.white}
      description={isBlank ? messages.error : undefined}
      style={style}
      testID="topicComment"
    />
  );
}
