/*
 * Draws a small rounded tag with a gradient border around whatever text node it is given, with an
 * optional icon before it. The lesson card uses it for both the reward and the status.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';
import { TextIcon } from './TextIcon';

interface Props {
  text: ReactNode;
  /**
   * Shown unless switched off, as the reward tag does.
   */
  isNeedIcon?: boolean;
  /**
   * Chooses a cyan to green border. Otherwise both ends get the same white, so the gradient looks
   * like a plain line.
   */
  colored?: boolean;
  /**
   * Applied after the tag's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A tag on a lesson's card. */
export const CourseStatus = ({ text, isNeedIcon = true, colored = false, style, testID }: Props) => (
  <GradientBorderedView
    colors={colored ? ['rgb(60, 214, 238)', '#22FAB7'] : [Colors.white60, Colors.white60]}
    startPoint={leftMiddle}
    endPoint={rightMiddle}
    borderRadius={8}
    style={[styles.tag, style]}
    testID={testID}
  >
    {isNeedIcon && <TextIcon />}
    {text}
  </GradientBorderedView>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    flexShrink: 1,
    gap: rem(6),
    paddingVertical: rem(4),
    paddingHorizontal: rem(8),
    borderWidth: 1,
    backgroundColor: Colors.darkPurple,
  },
});
