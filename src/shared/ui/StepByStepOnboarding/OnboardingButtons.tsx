/*
 * Lays out a back button and an action button in one row, each of which can be left out. It keeps
 * no state: which buttons stand there and what a press does come from the owner through the props.
 * Presses are passed on without the touch event.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button, ButtonColor, Colors, rem } from 'src/shared/design';
import { onboarding } from 'src/shared/testIds';
import { ArrowLeft } from './ArrowLeft';

/**
 * Read out by screen readers, since the back button shows nothing but an arrow.
 */
const messages = {
  back: { id: 'shared.ui.StepByStepOnboarding.OnboardingButtons.back', defaultMessage: 'Back' },
};

interface Props {
  /**
   * False removes the button altogether; it is not drawn as disabled.
   */
  actionButtonEnabled?: boolean;
  actionButtonTitle?: ReactNode;
  /** The action button is coloured and fills the rest of the row. */
  actionButtonExpanded?: boolean;
  onActionPress?: () => void;
  /**
   * Off unless asked for, as a first page has nothing to go back to.
   */
  backButtonEnabled?: boolean;
  onBackPress?: () => void;
}

/** The row below a series of pages: back, and on. */
export function OnboardingButtons({
  actionButtonEnabled = true,
  actionButtonTitle,
  actionButtonExpanded = false,
  onActionPress,
  backButtonEnabled = false,
  onBackPress,
}: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      {backButtonEnabled && (
        <TouchableOpacity
          role="button"
          aria-label={formatMessage(messages.back)}
          activeOpacity={0.8}
          onPress={() => onBackPress?.()}
          style={styles.back}
        >
          <ArrowLeft />
        </TouchableOpacity>
      )}
      {actionButtonEnabled && (
        <Button
          color={actionButtonExpanded ? ButtonColor.COLOURED : ButtonColor.WHITE}
          onPress={() => onActionPress?.()}
          style={actionButtonExpanded ? styles.expanded : styles.natural}
          testID={onboarding.onboardingActionButton}
        >
          {actionButtonTitle}
        </Button>
      )}
    </View>
  );
}

/**
 * The row's height is fixed, so the content above doesn't move when a button comes or goes. An
 * action button of natural width is pushed to the end by its automatic margin, even where it
 * stands alone.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(16), height: rem(60), marginBottom: rem(21) },
  back: {
    width: rem(48),
    height: rem(48),
    borderRadius: rem(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white30,
  },
  expanded: { flex: 1 },
  natural: { flexShrink: 1, marginStart: 'auto' },
});
