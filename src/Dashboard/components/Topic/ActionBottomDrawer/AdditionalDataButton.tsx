/*
 * Draws a caption and a button that lead to the questionnaire, or say that its reward has been
 * received. Nothing is decided here: `finished` picks the pair of texts, and either `finished` or
 * `disabled` switches the presses off.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { PressableScale } from 'src/shared/ui/PressableScale';

/**
 * `::.##` rounds to at most two decimals and adds no zeros: 0.5 stays 0.5 and 0.126 becomes 0.13.
 */
const messages = {
  caption: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.AdditionalDataButton.caption',
    defaultMessage: 'Please submit additional\ndata and get {rewardAmount, number, ::.##} $ROZIV.',
  },
  captionFinished: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.AdditionalDataButton.captionFinished',
    defaultMessage: 'You completed the\nquestionnaire submission.',
  },
  buttonText: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.AdditionalDataButton.buttonText',
    defaultMessage: 'Get {roziv}{rewardAmount, number, ::.##}',
  },
  buttonTextFinished: {
    id: 'Dashboard.components.Topic.ActionBottomDrawer.AdditionalDataButton.buttonTextFinished',
    defaultMessage: 'Received {roziv}{rewardAmount, number, ::.##}',
  },
};

interface Props {
  rewardAmount: number;
  /**
   * Switches the row off but keeps the texts that offer the reward, unless `finished` is set too.
   */
  disabled: boolean;
  /** The user has filled the questionnaire in. */
  finished: boolean;
  onPress: () => void;
}

export function AdditionalDataButton({ rewardAmount, disabled, finished, onPress }: Props) {
  // Given to the row and the button alike, as both carry `onPress`: if one of them stayed on, a
  // finished questionnaire could still be opened through it.
  const isOff = disabled || finished;
  return (
    <PressableScale weight="light" disabled={isOff} onPress={onPress} style={styles.row}>
      <TextStyles.Footnote style={styles.caption}>
        <FormattedMessage
          {...(finished ? messages.captionFinished : messages.caption)}
          values={{ rewardAmount }}
        />
      </TextStyles.Footnote>
      <Button size={ButtonSize.SMALL} color={ButtonColor.WHITE} disabled={isOff} onPress={onPress}>
        <FormattedMessage
          {...(finished ? messages.buttonTextFinished : messages.buttonText)}
          values={{ rewardAmount }}
        />
      </Button>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  caption: { flex: 1, color: Colors.white80 },
});
