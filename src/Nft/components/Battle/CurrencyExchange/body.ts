import { StyleSheet } from 'react-native';
import { Colors, rem } from 'src/shared/design';

/** What the contents of the result sheet have in common: it keeps its height while it goes from one to the next. */
export const body = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    height: rem(346),
    paddingHorizontal: rem(16),
    paddingBottom: rem(16),
  },
  text: { textAlign: 'center' },
  faint: { marginTop: rem(4), color: Colors.white60, textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: rem(24) },
});
