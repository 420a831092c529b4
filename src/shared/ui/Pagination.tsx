import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

interface Props {
  /** An element for each page. */
  data: readonly unknown[];
  currentIndex: number;
  onPress: (index: number) => void;
  /** Stand above the marks. */
  titles?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** A mark for each page of a carousel, which leads there. */
export function Pagination({ data, currentIndex, onPress, titles, style }: Props) {
  const width = `${Math.floor(85 / data.length)}%` as const;
  return (
    <View role="tablist" style={[styles.column, style]}>
      {titles && (
        <View style={styles.row}>
          {titles.map((title, index) => (
            <TouchableOpacity
              key={index}
              aria-hidden
              onPress={() => onPress(index)}
              style={[styles.title, { width, opacity: index === currentIndex ? 1 : 0.5 }]}
            >
              <TextStyles.CalloutL numberOfLines={1} style={styles.centred}>
                {title}
              </TextStyles.CalloutL>
            </TouchableOpacity>
          ))}
        </View>
      )}
      <View style={styles.row}>
        {data.map((_, index) => (
          <TouchableOpacity
            key={index}
            role="tab"
            aria-selected={index === currentIndex}
            aria-label={titles?.[index] ?? `${index + 1}/${data.length}`}
            activeOpacity={0.9}
            onPress={() => onPress(index)}
            style={[styles.touch, { width }]}
          >
            <View style={[styles.mark, index === currentIndex && styles.current]} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: rem(2) },
  row: { flexDirection: 'row', justifyContent: 'center', gap: rem(4) },
  title: { paddingVertical: rem(4) },
  centred: { textAlign: 'center' },
  // The mark is thin, but a finger is not.
  touch: { minWidth: rem(10), paddingVertical: rem(12) },
  mark: { height: rem(2), borderRadius: rem(4), backgroundColor: Colors.white30 },
  current: { backgroundColor: Colors.white },
});
