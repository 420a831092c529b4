import { useRef } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { useCarousel } from 'platform/carousel';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';

interface Props {
  pills: readonly string[];
  selected?: string;
  getNameOfType: (key: string) => string;
  onPress: (key: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** One pill for each section of a list. */
export function PillsNavigationBar({ pills, selected, getNameOfType, onPress, style }: Props) {
  const row = useRef<ScrollView>(null);
  return (
    <View style={style} testID={rewardsScreen.pillsNavigationBar}>
      <ScrollView ref={row} {...useCarousel(row)} style={styles.row} contentContainerStyle={styles.pills}>
        {pills.map((key) => (
          <TouchableOpacity
            key={key}
            role="button"
            aria-selected={key === selected}
            activeOpacity={0.7}
            onPress={() => onPress(key)}
            style={styles.reach}
          >
            <View style={[styles.pill, key === selected && styles.selectedPill]}>
              <TextStyles.CalloutM
                maxFontSizeMultiplier={1.4}
                style={key === selected && styles.selectedName}
              >
                {getNameOfType(key)}
              </TextStyles.CalloutM>
            </View>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

// A pill is 36 points high, a finger needs 44.
const REACH = rem(4);

const styles = StyleSheet.create({
  row: { marginVertical: -REACH },
  pills: { gap: rem(8), paddingHorizontal: rem(16) },
  reach: { paddingVertical: REACH },
  pill: {
    height: rem(36),
    justifyContent: 'center',
    paddingHorizontal: rem(16),
    borderRadius: rem(18),
    backgroundColor: Colors.white10,
  },
  selectedPill: { backgroundColor: Colors.white },
  selectedName: { color: Colors.black },
});
