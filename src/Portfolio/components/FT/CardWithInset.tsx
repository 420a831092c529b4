/*
 * Draws a rounded card with a background layer under padded content, and makes it touchable only
 * when a press handler is given. One props object is spread over whichever root is chosen, so
 * style, test id and children are the same in both cases.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Null or undefined falls back to the glass gradient.
   */
  customBackground?: ReactNode;
  onPress?: () => void;
  /**
   * Has an effect only together with onPress, as the plain View never receives it.
   */
  disabled?: boolean;
  /** In design units. */
  horizontalPadding?: number;
  verticalPadding?: number;
  testID?: string;
}

/**
 * A single element reused by the cards, possible because it depends on no props.
 */
const glass = (
  <LinearGradient
    colors={['rgba(255, 255, 255, 0.15)', Colors.white10]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={StyleSheet.absoluteFill}
  />
);

/** The see-through card of the portfolio. @shared */
export function CardWithInset({
  children,
  style,
  customBackground,
  onPress,
  disabled = false,
  horizontalPadding = 16,
  verticalPadding = 12,
  testID,
}: Props) {
  // Goes on the inner View, not on the root, so that the background still reaches the card's
  // edges.
  const padding = { paddingHorizontal: rem(horizontalPadding), paddingVertical: rem(verticalPadding) };
  const card = {
    style: [styles.card, style],
    testID,
    children: (
      <>
        {customBackground ?? glass}
        <View style={[styles.content, padding]}>{children}</View>
      </>
    ),
  };
  return onPress ? (
    <TouchableOpacity {...card} role="button" activeOpacity={0.7} disabled={disabled} onPress={onPress} />
  ) : (
    <View {...card} />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: rem(12), overflow: 'hidden' },
  content: { flexGrow: 1, borderRadius: rem(12), borderWidth: 1, borderColor: Colors.white5 },
});
