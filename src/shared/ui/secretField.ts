import type { TextInputProps, TextStyle } from 'react-native';
import { OS } from 'platform/os';
import { textAlign } from 'platform/textAlign';
import { Colors, TextStyles, cfs, spacing } from 'src/shared/design';
import { onboarding } from 'src/shared/testIds';
import { phoneLikeField } from './phoneLikeField';

/** For a field that takes a phrase or a key: the keyboard neither changes nor learns what is typed. */
export const secretFieldProps = {
  autoCapitalize: 'none',
  autoComplete: 'off',
  autoCorrect: false,
  spellCheck: false,
  importantForAutofill: 'no',
  keyboardType: OS === 'ios' ? 'ascii-capable' : 'default',
  keyboardAppearance: 'dark',
  multiline: true,
  blurOnSubmit: true,
  returnKeyType: 'done',
  enablesReturnKeyAutomatically: true,
  placeholderTextColor: Colors.white30,
  selectionColor: Colors.pink,
  testID: onboarding.secretInput,
} satisfies TextInputProps;

const LINE_HEIGHT = cfs(24);

const secretFieldStyle: TextStyle = {
  ...TextStyles.BoldFont,
  ...phoneLikeField,
  flex: 1,
  minWidth: 0,
  minHeight: 2 * LINE_HEIGHT,
  padding: 0,
  color: Colors.white,
  fontSize: cfs(16),
  lineHeight: LINE_HEIGHT,
  letterSpacing: spacing(-0.2),
  textAlignVertical: 'top',
};

const latin: TextStyle = { textAlign: 'left', writingDirection: 'ltr' };

/** Phrases and keys are Latin in every language; the placeholder is not. */
export const getSecretFieldStyle = (isEmpty: boolean) => [
  secretFieldStyle,
  isEmpty ? textAlign.start : latin,
];
