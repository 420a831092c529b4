/*
 * Lays out every icon type in a three-column table, each cell with four renderings above the
 * type's name. The cells come from the enum's values, so a new type appears without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Colors, Icon, IconFilling, IconSize, IconType, TextStyles, rem } from 'src/shared/design';
import { Page } from '../Shelf';

const { BIG, SMALL } = IconSize;
const { FILLED } = IconFilling;

/** Every icon: small, big, and the filled forms of both, which only some have. */
export default function Icons() {
  return (
    <Page>
      <View style={styles.table}>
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
      </View>
    </Page>
  );
}

/**
 * Three cells take 99% of the width, so a fourth wraps. Only rows have a gap, since a column gap
 * would leave no room for the third cell. A last row of two is pushed to both edges.
 */
const styles = StyleSheet.create({
  table: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: rem(8) },
  cell: { width: '33%', paddingVertical: rem(8), alignItems: 'center', gap: rem(8) },
  glyphs: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  name: { color: Colors.white60 },
});
