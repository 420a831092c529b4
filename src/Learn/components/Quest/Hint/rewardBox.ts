/*
 * Keeps the height, props and content style for the reward boxes in one place, so that they match.
 */
import { StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';

export const BOX_HEIGHT = 78;

export interface RewardBoxProps {
  /** In design units. */
  width: number;
  amount: number;
  currency?: string;
}

export const boxLook = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: rem(8) },
});
