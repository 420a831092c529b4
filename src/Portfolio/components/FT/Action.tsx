/*
 * Shows the bar under the recipient search, with a button to go on and, for some states, a
 * checkbox to confirm the address first. It holds no state of its own: the search state decides
 * what is drawn, and ticks are reported through `onConfirm`. The owner has to answer with a new
 * `state`, or the box stays as it was.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { Pressable, StyleSheet } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';
import { Checkbox } from 'src/shared/ui/Checkbox';
import { SearchState, isConfirmable, isFound } from '../../types/SearchState';
import { getConfigByState } from '../../types/transfer';
import { BottomBar } from './BottomBar';
import { PillButton } from './PillButton';

const messages = {
  confirm: {
    id: 'Portfolio.components.FT.Action.confirm',
    defaultMessage: 'I confirm this is the correct NEAR address and wish to proceed transferring the tokens',
  },
};

interface Props {
  state?: SearchState;
  bottomInset?: number;
  onContinue?: () => void;
  onConfirm?: (isConfirmed: boolean) => void;
}

/** Leads on from the search, once there is somebody to send to. */
export function Action({ state = SearchState.EMPTY, bottomInset, onContinue, onConfirm }: Props) {
  const { formatMessage } = useIntl();
  // Has to stay below `useIntl`, since hooks must run on every render, also on those that draw
  // nothing.
  if (!isFound(state) && !isConfirmable(state)) return null;
  const { isDisabled, title } = getConfigByState(state).button;
  const isConfirmed = state === SearchState.ADDRESS_CONFIRMED;
  const confirmation = formatMessage(messages.confirm);

  // A press on the text toggles as the box does. The row is kept out of the accessibility tree as
  // an element, so that a screen reader finds the labelled checkbox and not one merged block.
  return (
    <BottomBar bottomInset={bottomInset}>
      {isConfirmable(state) && (
        <Pressable
          accessible={false}
          focusable={false}
          onPress={() => onConfirm?.(!isConfirmed)}
          style={styles.row}
        >
          <Checkbox
            value={isConfirmed}
            onValueChange={onConfirm}
            accessibilityLabel={confirmation}
            testID={sendScreen.confirmCheckBox}
          />
          <TextStyles.Footnote style={styles.confirmation} testID={sendScreen.confirmTitle}>
            {confirmation}
          </TextStyles.Footnote>
        </Pressable>
      )}
      <PillButton disabled={isDisabled} onPress={onContinue}>
        <FormattedMessage {...title} />
      </PillButton>
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12), minHeight: rem(44) },
  confirmation: { flex: 1, color: Colors.white80 },
});
