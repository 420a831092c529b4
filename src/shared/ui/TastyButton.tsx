/*
 * Draws a button in three layers: a gradient, a loader and, last and so on top, the touchable
 * content. Loading only changes which layer can be seen: the content turns transparent but keeps
 * its size and its presses, while the loader fades in beneath it. `useLingering` keeps the
 * animation mounted through the fade-out and drops it afterwards, so that it doesn't loop unseen.
 * Disabling exchanges the gradient, dims the content and stops the presses.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { loader18White } from 'assets/lottie/loader18White';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Animation } from 'platform/animation';
import { LinearGradient } from 'platform/gradient';
import { Colors, pinkGradient, rem, TextStyles } from 'src/shared/design';

/**
 * The constant and the type share a name, so `ButtonType.PRIMARY` and the plain 'primary' both fit
 * the prop.
 */
export const ButtonType = { PRIMARY: 'primary', SECONDARY: 'secondary' } as const;
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

export enum IconPosition {
  LEFT,
  RIGHT,
}

/** The space above and below the content. */
export enum ButtonVPaddingSize {
  /**
   * The values are the paddings themselves. This one also brings in the `reach` view, which widens
   * the touch area: 38 + 2 × 3 = 44 points.
   */
  SMALL = rem(8),
  MEDIUM = rem(12),
}

/** The space before and after the content. */
export enum ButtonHPaddingSize {
  SMALL = rem(12),
  MEDIUM = rem(16),
}

/**
 * `disabled` is a key beside the types and replaces the gradient of either one.
 */
const gradients = {
  [ButtonType.PRIMARY]: pinkGradient,
  [ButtonType.SECONDARY]: ['rgb(255, 255, 255)', 'rgba(255, 255, 255, 0.75)'],
  disabled: [Colors.white5, Colors.white5],
} as const;

interface Props {
  children?: ReactNode;
  /** What screen readers call a button that has only an icon. */
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Hides the content behind an animation. Presses still count; `disabled` blocks them. */
  loading?: boolean;
  type?: ButtonType;
  icon?: ReactNode;
  iconPosition?: IconPosition;
  vPaddingSize?: ButtonVPaddingSize;
  hPaddingSize?: ButtonHPaddingSize;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The glowing pill of the claim screens, as wide as its parent. */
export function TastyButton({
  children,
  label,
  onPress,
  disabled = false,
  loading = false,
  type = ButtonType.PRIMARY,
  icon,
  iconPosition = IconPosition.LEFT,
  vPaddingSize = ButtonVPaddingSize.MEDIUM,
  hPaddingSize = ButtonHPaddingSize.MEDIUM,
  style,
  testID,
}: Props) {
  // Not `loading` itself: that would remove the animation at the start of the fade-out.
  const hasLoader = useLingering(loading);
  return (
    <View style={[styles.pill, style]}>
      <LinearGradient colors={gradients[disabled ? 'disabled' : type]} style={styles.background} />
      <Animated.View style={[styles.loader, fading, { opacity: loading ? 1 : 0 }]}>
        {hasLoader && <Animation source={loader18White} autoPlay loop fit="cover" style={styles.animation} />}
      </Animated.View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label}
        aria-busy={loading}
        aria-disabled={disabled}
        activeOpacity={0.8}
        disabled={disabled}
        onPress={onPress}
        style={styles.touchable}
        testID={testID}
      >
        {vPaddingSize === ButtonVPaddingSize.SMALL && <View style={styles.reach} />}
        <View
          style={[
            styles.content,
            { paddingVertical: vPaddingSize, paddingHorizontal: hPaddingSize },
            disabled && styles.faint,
            loading && styles.hidden,
          ]}
        >
          {icon && iconPosition === IconPosition.LEFT && <View>{icon}</View>}
          {children && <TextStyles.CalloutL style={styles.label}>{children}</TextStyles.CalloutL>}
          {icon && iconPosition === IconPosition.RIGHT && <View>{icon}</View>}
        </View>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Shared by the transition and the timer: with a shorter timer the animation would vanish in
 * mid-fade.
 */
const FADE_TIME = 300;
const fading = { transitionProperty: 'opacity', transitionDuration: FADE_TIME } as const;

/** True until what has ended has faded out. */
function useLingering(isOn: boolean): boolean {
  const [lingers, setLingers] = useState(isOn);
  useEffect(() => {
    // Turning on needs no wait, as `isOn` makes the result true at once; the state only has to
    // catch up before the next turn-off. After a turn-off `lingers` stays true for 300 ms more.
    const timer = setTimeout(() => setLingers(isOn), isOn ? 0 : FADE_TIME);
    // If loading starts again 100 ms into a fade-out, the pending timer is dropped, so the
    // animation stays mounted and need not start over.
    return () => clearTimeout(timer);
  }, [isOn]);
  return isOn || lingers;
}

/**
 * `hidden` follows `faint` in the content's style list, so a button that is both disabled and
 * loading gets opacity 0, not 0.3.
 */
const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    zIndex: 1,
    borderRadius: rem(16),
    boxShadow: `0 0 ${rem(20)}px rgba(255, 13, 117, 0.48)`,
  },
  background: { ...StyleSheet.absoluteFill, borderRadius: rem(16) },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  animation: { width: rem(90), height: rem(30) },
  touchable: { width: '100%' },
  // The small button is 38 points high, a finger needs 44.
  reach: innerTouchReach(rem(3)),
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  label: { flexShrink: 1, textAlign: 'center' },
  faint: { opacity: 0.3 },
  hidden: { opacity: 0 },
});
