import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { loader18Dark } from 'assets/lottie/loader18Dark';
import { loader18White } from 'assets/lottie/loader18White';
import { Animation } from 'platform/animation';
import { IconPosition } from '../icons/iconEnums';
import { TextStyles } from '../TextStyles';
import { rem } from '../units';
import { useDebounced } from '../useDebounced';
import { getBackgroundColor, getTextColor } from './look';
import { ButtonColor, ButtonSize, ButtonType } from './options';

export interface ButtonProps {
  children?: ReactNode;
  type?: ButtonType;
  size?: ButtonSize;
  color?: ButtonColor;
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

export function Button({
  children,
  type = ButtonType.PRIMARY,
  size = ButtonSize.BIG,
  color = ButtonColor.WHITE,
  icon,
  iconPosition = IconPosition.LEFT,
  disabled = false,
  loading = false,
  onPress,
  debounceMs = 0,
  style,
  testID,
}: ButtonProps) {
  const press = useDebounced(onPress, debounceMs);
  const isBig = size === ButtonSize.BIG;
  const Label = isBig ? TextStyles.CalloutL : TextStyles.CalloutM;
  const labelColor = { color: getTextColor(color, type, disabled) };
  const plate = { backgroundColor: getBackgroundColor(color, type, disabled) };
  return (
    <TouchableOpacity
      role="button"
      aria-busy={loading}
      aria-disabled={disabled}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={press}
      style={[style, disabled ? styles.disabled : styles.enabled]}
      testID={testID}
    >
      <View style={[styles.plate, isBig ? styles.big : styles.small, plate]}>
        {icon && iconPosition === IconPosition.LEFT && <View style={styles.iconBefore}>{icon}</View>}
        {loading && (
          <View style={[StyleSheet.absoluteFill, styles.loader]}>
            <Animation
              source={color === ButtonColor.WHITE ? loader18Dark : loader18White}
              autoPlay
              loop
              style={isBig ? styles.bigLoader : styles.smallLoader}
            />
          </View>
        )}
        <Label numberOfLines={1} style={[styles.label, labelColor, loading && styles.hidden]}>
          {children}
        </Label>
        {icon && iconPosition === IconPosition.RIGHT && <View style={styles.iconAfter}>{icon}</View>}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  enabled: { opacity: 1 },
  disabled: { opacity: 0.6 },
  plate: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderRadius: rem(16) },
  big: { height: rem(48), minWidth: rem(100), paddingHorizontal: rem(20) },
  small: { height: rem(32), minWidth: rem(80), paddingHorizontal: rem(12) },
  iconBefore: { marginEnd: rem(8) },
  iconAfter: { marginStart: rem(8) },
  label: { flexShrink: 1 },
  // Keeps its room, so that the button keeps its width.
  hidden: { opacity: 0 },
  loader: { justifyContent: 'center' },
  bigLoader: { width: '100%', height: rem(30) },
  smallLoader: { width: '100%', height: rem(20) },
});
