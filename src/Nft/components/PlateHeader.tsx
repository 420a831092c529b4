import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { FadingPlate } from './FadingPlate';

const OUTLINE =
  'M4.5 0.5H339.5Q343.5 0.5 343.5 4.5V19Q343.5 23 339.5 23H228L220 29.5H124L116 23H4.5Q0.5 23 0.5 19V4.5Q0.5 0.5 4.5 0.5Z';

/** The head of a card about levels: a plate that fades out at both ends, with a tab in its middle. */
export const PlateHeader = ({ children }: { children: ReactNode }) => (
  <View style={styles.header} testID={heroScreen.header}>
    <FadingPlate d={OUTLINE} height={30} fill={0.14} stroke={0.4} />
    <TextStyles.CalloutM role="heading">{children}</TextStyles.CalloutM>
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', height: rem(30) },
});
