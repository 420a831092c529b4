/*
 * Draws one option of a list as a row with a radio mark. The row holds no state: the parent says
 * whether it is selected and where it stands, and gets the press. The position decides the
 * corners, so that rows stacked in order look like one block.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Painted } from '../../Painted';

/** Where a row stands in its block, of which only the outer corners are round. */
export enum OptionPosition {
  /**
   * A block of one row, which is both its first and its last.
   */
  SINGLE,
  FIRST,
  MIDDLE,
  LAST,
}

const ROUND = rem(16);
const TIGHT = rem(4);

/**
 * Top and bottom are decided apart: a first row gets 16 above and 4 below, a last row the reverse,
 * a middle row 4 all round and a single one 16 all round.
 */
const getCorners = (position: OptionPosition) => {
  const top = position === OptionPosition.SINGLE || position === OptionPosition.FIRST ? ROUND : TIGHT;
  const bottom = position === OptionPosition.SINGLE || position === OptionPosition.LAST ? ROUND : TIGHT;
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
};

interface Props {
  title: string;
  selected: boolean;
  position: OptionPosition;
  onPress: () => void;
}

/**
 * A press is reported for a selected row too, so the parent has to cope with the same choice
 * coming again.
 */
export const DropdownOption = ({ title, selected, position, onPress }: Props) => (
  <TouchableOpacity role="radio" aria-checked={selected} activeOpacity={0.8} onPress={onPress}>
    <Painted
      paint={selected ? [Colors.darkPurple] : [Colors.white10, Colors.white5]}
      style={[styles.row, getCorners(position), selected && styles.selected]}
    >
      <TextStyles.BodyM style={styles.title}>{title}</TextStyles.BodyM>
      <View style={[styles.mark, selected && styles.selected]}>
        {selected && <View style={styles.dot} />}
      </View>
    </Painted>
  </TouchableOpacity>
);

/**
 * The `selected` style serves both the row and its mark. It only changes the colour of a border
 * that is there anyway, so nothing shifts when the choice moves. The title takes the free width
 * and keeps the mark at the end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    minHeight: rem(52),
    paddingVertical: rem(12),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
  },
  selected: { borderColor: Colors.white },
  title: { flex: 1 },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(20),
    height: rem(20),
    borderWidth: 1,
    borderRadius: rem(10),
    borderColor: Colors.white30,
  },
  dot: { width: rem(10), height: rem(10), borderRadius: rem(5), backgroundColor: Colors.white },
});
