/*
 * Shows a prompt to earn more, with one button that hands over to the caller's onCreateNewJar.
 */
import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { Button, ButtonColor, ButtonType, rem, TextStyles } from 'src/shared/design';
import { StyleSheet, View } from 'react-native';
import { jarCreation } from 'src/shared/testIds';
import { looks } from '../shared/looks';

const messages = {
  caption: { id: 'Grow.components.Grow.EarnMore.caption', defaultMessage: 'Want to earn more?' },
  action: { id: 'Grow.components.Grow.EarnMore.action', defaultMessage: 'Grow more $ROZIV' },
};

/**
 * Memoised on the callback's identity: a caller that passes a new function each time re-renders it
 * each time.
 */
export const EarnMore = memo(function EarnMore({ onCreateNewJar }: { onCreateNewJar?: () => void }) {
  // The arrow keeps the press event from reaching onCreateNewJar, and without a callback a press
  // does nothing.
  return (
    <View style={styles.card}>
      <TextStyles.TitleS style={looks.centred} testID={jarCreation.earnMoreTitle}>
        <FormattedMessage {...messages.caption} />
      </TextStyles.TitleS>
      <Button
        type={ButtonType.SECONDARY}
        color={ButtonColor.WHITE}
        onPress={() => onCreateNewJar?.()}
        testID={jarCreation.earnMoreAction}
      >
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  );
});

const styles = StyleSheet.create({ card: { gap: rem(12), padding: rem(16) } });
