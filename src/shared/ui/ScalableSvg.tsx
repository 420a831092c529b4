import { StyleSheet } from 'react-native';
import { Svg, type SvgProps } from 'react-native-svg';
import { rem } from 'libs/design-kit/units';

interface Props extends SvgProps {
  /** The drawing's width and height in design units. */
  size: readonly [width: number, height: number];
}

/** The root of a drawing that grows and shrinks with the design unit. */
export const ScalableSvg = ({ size: [width, height], style, 'aria-label': name, ...props }: Props) => (
  <Svg
    width={rem(width)}
    height={rem(height)}
    viewBox={`0 0 ${width} ${height}`}
    // Of lists within a list the drawing library overlooks a transform: phones would mirror twice, out of sight.
    style={StyleSheet.flatten([styles.drawing, style])}
    // Phones know a drawing's name only under this property.
    accessibilityLabel={name}
    {...props}
  />
);

// A browser would squeeze it beside a long text.
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } });
