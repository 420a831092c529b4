/*
 * Renders a translatable message as a heading filled with a gradient. It takes the message's
 * descriptor and formats it here, so callers pass no finished text.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import type { StyleProp, ViewStyle } from 'react-native';
import { GradientText } from 'platform/gradientText';
import { TextStyles } from 'src/shared/design';

/**
 * Kept outside the component, so each render hands over the same array.
 */
const COLORS = [
  '#C9B6FF',
  '#E4DAFF',
  '#FFFFFF',
  '#CFE6FF',
  '#E9D9FF',
  '#FFC4E4',
  '#FF9CCB',
  '#E59BFF',
  '#B58CFF',
  '#9B7BFF',
] as const;

export const GradientTitle = ({
  title,
  style,
}: {
  title: MessageDescriptor;
  style?: StyleProp<ViewStyle>;
}) => (
  <GradientText as={TextStyles.SecondaryHeadline} colors={COLORS} role="heading" style={style}>
    <FormattedMessage {...title} />
  </GradientText>
);
