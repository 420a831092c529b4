/*
 * Draws a gradient pill around a short text, which is either ready to show or a message to
 * translate. The text ignores the system's font scale and stays on one line, so the pill keeps its
 * small size.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { cfs, pinkGradient, rem, TextStyles } from 'src/shared/design';

/** A small pink pill with a word on it. @shared */
export const Badge = ({
  message,
  style,
}: {
  message: string | MessageDescriptor;
  /**
   * Applied after the pill's own style, so a caller can place it or override it.
   */
  style?: StyleProp<ViewStyle>;
}) => (
  <LinearGradient colors={pinkGradient} style={[styles.pill, style]}>
    <TextStyles.CalloutM allowFontScaling={false} numberOfLines={1} style={styles.text}>
      {typeof message === 'string' ? message : <FormattedMessage {...message} />}
    </TextStyles.CalloutM>
  </LinearGradient>
);

/**
 * `pointerEvents: 'none'` lets taps through to whatever the pill lies on.
 */
const styles = StyleSheet.create({
  pill: { paddingHorizontal: rem(6), paddingVertical: rem(2), borderRadius: rem(8), pointerEvents: 'none' },
  text: { fontSize: cfs(8), lineHeight: cfs(11.2) },
});
