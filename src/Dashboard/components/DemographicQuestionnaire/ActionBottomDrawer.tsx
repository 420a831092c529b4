/*
 * Shows the questionnaire's submit button in a bottom drawer, with a label that names the reward
 * once submitting is enabled and asks for completion until then.
 */
import { FormattedMessage } from 'react-intl';
import { Button } from 'src/shared/design';
import { BottomDrawer, DEMOGRAPHIC_DATA_REWARD } from '../Topic/ActionBottomDrawer/BottomDrawer';

const messages = {
  action: {
    id: 'Dashboard.components.DemographicQuestionnaire.ActionBottomDrawer.action',
    defaultMessage: 'Submit and get {roziv}{amount, number}',
  },
  disabled: {
    id: 'Dashboard.components.DemographicQuestionnaire.ActionBottomDrawer.disabled',
    defaultMessage: 'Complete the questionaire',
  },
};

interface Props {
  /** All questions are answered. */
  enabled: boolean;
  /**
   * Not guarded here: the drawer relies on the Button's disabled state to hold back presses while
   * enabled is false.
   */
  onSubmit: () => void;
}

/**
 * Both labels get the amount, though only the action message has a place for it.
 */
export const ActionBottomDrawer = ({ enabled, onSubmit }: Props) => (
  <BottomDrawer>
    <Button disabled={!enabled} onPress={onSubmit}>
      <FormattedMessage
        {...(enabled ? messages.action : messages.disabled)}
        values={{ amount: DEMOGRAPHIC_DATA_REWARD }}
      />
    </Button>
  </BottomDrawer>
);
