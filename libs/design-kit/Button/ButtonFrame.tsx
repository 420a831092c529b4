import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { loader18Dark } from 'assets/lottie/loader18Dark';
import { loader18White } from 'assets/lottie/loader18White';
import { Animation } from 'platform/animation';
import { LinearGradient } from 'platform/gradient';
import { FittedLine } from '../FittedLine';
import { leftMiddle, rightMiddle } from '../gradientEnds';
import { IconPosition } from '../icons/iconEnums';
import { TextStyles } from '../TextStyles';
import { innerTouchReach } from '../touchReach';
import { rem } from '../units';
import { useDebounced } from '../useDebounced';

/** What every button of the kit and of the app takes, whatever its look. */
export interface ButtonFrameProps {
  children?: ReactNode;
  icon?: ReactNode;
  iconPosition?: IconPosition;
  /** Blocks presses; `loading` alone does not. */
  disabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  /** Above 0, a burst of presses acts once, this long after its last press. */
  debounceMs?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

interface Look {
  isBig: boolean;
  textColor: string;
  /** From the left edge to the right edge. */
  background: readonly [string, string];
  /** Size and shape of the plate, beyond its height and least width. */
  plateStyle: ViewStyle;
  hasDarkLoader: boolean;
  loaderHeight: number;
}

/** Lays out a button's icon, label and loading indicator and takes its presses. */
export function ButtonFrame({
  children,
  icon,
  iconPosition = IconPosition.LEFT,
  disabled = false,
  loading = false,
  onPress,
  debounceMs = 0,
  style,
  testID,
  ...look
}: ButtonFrameProps & Look) {
  const press = useDebounced(onPress, debounceMs);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={loading}
      aria-disabled={disabled}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={press}
      style={style}
      testID={testID}
    >
      {!look.isBig && <View style={styles.reach} />}
      <LinearGradient
        colors={look.background}
        start={leftMiddle}
        end={rightMiddle}
        style={[styles.plate, look.isBig ? styles.big : styles.small, look.plateStyle]}
      >
        {icon && iconPosition === IconPosition.LEFT && <View style={styles.iconBefore}>{icon}</View>}
        {loading && (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <Animation
              source={look.hasDarkLoader ? loader18Dark : loader18White}
              autoPlay
              loop
              style={{ width: '100%', height: look.loaderHeight }}
            />
          </View>
        )}
        <FittedLine
          as={look.isBig ? TextStyles.CalloutL : TextStyles.CalloutM}
          // Larger ones would not fit the plate, whose height is fixed.
          maxFontSizeMultiplier={1.9}
          style={[styles.label, { color: look.textColor }, loading && styles.hidden]}
        >
          {children}
        </FittedLine>
        {icon && iconPosition === IconPosition.RIGHT && <View style={styles.iconAfter}>{icon}</View>}
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  plate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  big: { height: rem(48), minWidth: rem(100) },
  small: { height: rem(32), minWidth: rem(80) },
  // A small button is 32 points high, a finger needs 44.
  reach: innerTouchReach(rem(6)),
  iconBefore: { marginEnd: rem(8) },
  iconAfter: { marginStart: rem(8) },
  label: { flexShrink: 1 },
  // Keeps its room, so that the button keeps its width.
  hidden: { opacity: 0 },
  loader: { justifyContent: 'center' },
});
