import { StyleSheet } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** What the cards of all toasts have in common. */
export const toastCard = StyleSheet.create({
  card: {
    minHeight: rem(44),
    borderRadius: rem(16),
    boxShadow: `0 ${rem(8)}px ${rem(24)}px ${Colors.black30}`,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(12),
    backgroundColor: Colors.lightPurple,
  },
  texts: { flex: 1 },
});
