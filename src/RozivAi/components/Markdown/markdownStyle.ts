import { StyleSheet } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';

/** White text on the app's ground, and dark code on a light one. */
export const markdownStyle = StyleSheet.create({
  heading: { marginTop: rem(6) },
  em: TextStyles.ItalicFont,
  s: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline', color: '#FF9CCB' },
  blockquote: {
    gap: rem(8),
    paddingStart: rem(12),
    borderStartWidth: rem(3),
    borderColor: Colors.white30,
  },
  fence: { flexGrow: 0, borderRadius: rem(12), backgroundColor: '#E9E1F7' },
  code: { fontSize: 13, lineHeight: 20, color: Colors.black },
  codeInline: { fontSize: 14, color: Colors.black, backgroundColor: '#E9E1F7' },
  table: { borderWidth: 1, borderRadius: rem(12), borderColor: Colors.white30, overflow: 'hidden' },
  tr: { borderTopWidth: 1, borderColor: Colors.white10 },
  hr: { height: 1, backgroundColor: Colors.white30 },
});
