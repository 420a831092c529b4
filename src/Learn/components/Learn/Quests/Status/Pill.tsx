/*
 * Gives the status pills of the quests their common shape: a gradient border, a fill, and an
 * optional icon before the text. Each status sets only its colours and content.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

interface Props {
  /** The border's colours, from left to right. */
  colors: readonly [string, string];
  /**
   * Dark purple unless given, so that just the border carries the colour.
   */
  fill?: string;
  /**
   * Without it the text keeps the colour of its own style.
   */
  textColor?: string;
  icon?: ReactNode;
  children: ReactNode;
}

/**
 * The text ignores the system's font size, so the pill keeps its height beside the reward.
 */
export const Pill = ({ colors, fill = Colors.darkPurple, textColor, icon, children }: Props) => (
  <GradientBorderedView
    colors={colors}
    startPoint={leftMiddle}
    endPoint={rightMiddle}
    borderRadius={20}
    style={[styles.pill, { backgroundColor: fill }]}
  >
    {icon}
    <TextStyles.CalloutM allowFontScaling={false} style={[styles.text, textColor && { color: textColor }]}>
      {children}
    </TextStyles.CalloutM>
  </GradientBorderedView>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 0,
    gap: rem(4),
    paddingVertical: rem(4),
    paddingHorizontal: rem(12),
    borderWidth: 2,
  },
  text: { flexShrink: 1 },
});
