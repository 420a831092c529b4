import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor, ButtonType } from 'src/shared/design';

const messages = {
  choose: { id: 'Trivia.components.Quiz.Footer.Action.messages.choose', defaultMessage: 'Choose one option' },
  submit: { id: 'Trivia.components.Quiz.Footer.Action.messages.submit', defaultMessage: 'Submit my answer' },
  success: {
    id: 'Trivia.components.Quiz.Footer.Action.messages.success',
    defaultMessage: 'You answered correctly',
  },
  failure: {
    id: 'Trivia.components.Quiz.Footer.Action.messages.failure',
    defaultMessage: 'You answered incorrectly',
  },
};

export const ActionState = {
  NON_ANSWERED: 'non_answered',
  DEFAULT: 'default',
  LOADING: 'loading',
  SUCCESS: 'success',
  FAILURE: 'failure',
} as const;
export type ActionState = (typeof ActionState)[keyof typeof ActionState];

const { SECONDARY, PRIMARY } = ButtonType;
const { WHITE, SEMIWHITE, DARK } = ButtonColor;

const looks = {
  [ActionState.NON_ANSWERED]: { text: messages.choose, type: SECONDARY, color: WHITE },
  [ActionState.DEFAULT]: { text: messages.submit, type: PRIMARY, color: WHITE },
  [ActionState.LOADING]: { text: messages.submit, type: PRIMARY, color: SEMIWHITE },
  [ActionState.SUCCESS]: { text: messages.success, type: PRIMARY, color: DARK },
  [ActionState.FAILURE]: { text: messages.failure, type: PRIMARY, color: DARK },
};

/** Sends the answer, and then says how it was. */
export function Action({ state, onPress }: { state: ActionState; onPress: () => void }) {
  const { text, type, color } = looks[state];
  return (
    <Button
      type={type}
      color={color}
      disabled={state === ActionState.NON_ANSWERED}
      loading={state === ActionState.LOADING}
      onPress={() => state === ActionState.DEFAULT && onPress()}
    >
      <FormattedMessage {...text} />
    </Button>
  );
}
