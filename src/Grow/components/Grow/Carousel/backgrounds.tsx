/*
 * Makes the gradient backs of the cards: one factory fixes the top colour, and both backs fade
 * from it into the same violet by 40% of the gradient.
 */
import { StyleSheet, type ViewProps } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';

export const cardCorners = { borderTopLeftRadius: rem(24), borderTopRightRadius: rem(24) };

const createBackground = (top: string) =>
  function CardBackground({ style }: Pick<ViewProps, 'style'>) {
    // The card style comes last, so its corners and shadow win over the caller's.
    return <LinearGradient colors={[top, Colors.violet]} locations={[0, 0.4]} style={[style, styles.card]} />;
  };

export const Background = createBackground('#4A1580');
export const PlaceholderBackground = createBackground(Colors.darkPurple);

const styles = StyleSheet.create({
  card: {
    ...cardCorners,
    boxShadow: '0 -6px 18px rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
