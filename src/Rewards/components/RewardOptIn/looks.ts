import { StyleSheet } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** What the steps of the entry sheet have in common. */
export const looks = StyleSheet.create({
  step: { gap: rem(12), padding: rem(16), paddingTop: rem(8) },
  card: { gap: rem(8), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  title: { textAlign: 'center' },
  text: { textAlign: 'center', color: Colors.white80 },
});
