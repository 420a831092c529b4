import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from 'libs/design-kit/icons/Icon';
import { IconFilling, IconSize, IconType } from 'libs/design-kit/icons/iconEnums';
import { Colors, TextStyles, rem } from 'src/shared/design';

const { BIG, SMALL } = IconSize;
const { FILLED } = IconFilling;

/** Every icon: small, big, and the filled forms of both, which only some have. */
export default function Icons() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {Object.values(IconType).map((type) => (
        <View key={type} style={styles.cell}>
          <View style={styles.glyphs}>
            <Icon type={type} size={SMALL} />
            <Icon type={type} size={BIG} />
            <Icon type={type} size={SMALL} filling={FILLED} color={Colors.white60} />
            <Icon type={type} size={BIG} filling={FILLED} color={Colors.tealGreen} />
          </View>
          <TextStyles.Footnote style={styles.name}>{type}</TextStyles.Footnote>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: rem(12), flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
  cell: { width: rem(111), paddingVertical: rem(8), alignItems: 'center', gap: rem(8) },
  glyphs: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  name: { color: Colors.white60 },
});
