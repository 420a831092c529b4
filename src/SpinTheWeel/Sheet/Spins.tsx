import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { spinScreen } from 'src/shared/testIds';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { SheenBox } from '../ui/cardParts';

const messages = {
  title: {
    id: 'SpinTheWeel.Sheet.Spins.title',
    defaultMessage: 'Spins remaining: <Bold>{spins}/{max}</Bold>',
  },
  titleShort: {
    id: 'SpinTheWeel.Sheet.Spins.titleShort',
    defaultMessage: 'SPINS: <Bold>{spins}/{max}</Bold>',
  },
};

const Bold = (chunks: ReactNode[]) => (
  <Text style={TextStyles.MonoBoldFont} testID={spinScreen.spinLabelBold}>
    {chunks}
  </Text>
);

/** How many spins are left, where they are limited and not used up. */
export function Spins({ shortTitle, style }: { shortTitle?: boolean; style?: StyleProp<ViewStyle> }) {
  const { spinsAvailable, spins, maxSpins } = useSpinTheWheel();
  if (!spinsAvailable) return null;
  return (
    <View style={[styles.place, style]}>
      <SheenBox style={styles.pill} testID={spinScreen.background}>
        <TextStyles.CalloutM testID={spinScreen.spinLabel}>
          <FormattedMessage
            {...(shortTitle ? messages.titleShort : messages.title)}
            values={{ spins: maxSpins - spins, max: maxSpins, Bold }}
          />
        </TextStyles.CalloutM>
      </SheenBox>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  pill: {
    paddingHorizontal: rem(12),
    paddingVertical: rem(6),
    borderRadius: rem(16),
    borderWidth: 1,
    backgroundColor: Colors.darkPurple30,
  },
});
