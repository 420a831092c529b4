/*
 * Provides the button and label used on the signed-out screens. The gradient lies as a separate
 * plate behind the content, and a loader, when given, lies over it. The look picks the gradient,
 * while disabled decides about presses and the glow.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextProps,
  type ViewStyle,
} from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, pinkGradient, rem, TextStyles } from 'src/shared/design';

/** The grounds that a button can have, from top to bottom. */
export const gradients = {
  pink: pinkGradient,
  white: [Colors.white, 'rgba(255, 255, 255, 0.75)'],
  faint: [Colors.white30, Colors.white10],
  flat: [Colors.white5, Colors.white5],
  none: ['transparent', 'transparent'],
} as const;

interface Props {
  look: keyof typeof gradients;
  /**
   * Called without the press event, so a function with optional parameters can be passed directly.
   */
  onPress: () => void;
  children: ReactNode;
  disabled?: boolean;
  /** Shown in place of the content, which keeps its room. */
  loader?: ReactNode;
  /**
   * Applied last, so it wins over the button's own styles, the glow included.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The full-width button of the signed-out screens. */
export const GradientButton = ({
  look,
  onPress,
  children,
  disabled = false,
  loader,
  style,
  testID,
}: Props) => (
  <TouchableOpacity
    role="button"
    aria-busy={Boolean(loader)}
    aria-disabled={disabled}
    activeOpacity={0.8}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.button, look === 'pink' && !disabled && styles.glow, style]}
    testID={testID}
  >
    <LinearGradient colors={gradients[look]} style={styles.plate} />
    <View style={[styles.content, Boolean(loader) && styles.hidden]}>{children}</View>
    {loader ? <View style={styles.loader}>{loader}</View> : null}
  </TouchableOpacity>
);

/**
 * The style here follows the spread props and therefore replaces a style passed by the caller;
 * colour has its own prop.
 */
export const ButtonLabel = ({ color = Colors.white, ...props }: TextProps & { color?: string }) => (
  <TextStyles.CalloutL {...props} style={[styles.label, { color }]} />
);

/**
 * Shared by button and plate: the button doesn't clip its children, so the plate has to round its
 * own corners.
 */
const RADIUS = rem(16);

/**
 * The hidden content is only made transparent, so the button doesn't change size when a loader
 * appears. A loader doesn't block presses; that takes disabled as well.
 */
const styles = StyleSheet.create({
  button: { minHeight: rem(58), justifyContent: 'center', borderRadius: RADIUS },
  glow: { boxShadow: `0 ${rem(4)}px ${rem(24)}px ${Colors.pink30}` },
  plate: { ...StyleSheet.absoluteFill, borderRadius: RADIUS },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
  },
  hidden: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1, textAlign: 'center' },
});
