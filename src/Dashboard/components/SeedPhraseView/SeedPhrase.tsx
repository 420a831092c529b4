/*
 * Splits a phrase into words and draws them as numbered cells in two columns. Positions in
 * `hiddens` become blank outlined cells, or highlighted words once `revealed` is set. The grid is
 * one touch target if `onPress` is given; what a press changes is up to the parent, which passes
 * new props.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { newSecretPhraseScreen } from 'src/shared/testIds';
import { leftToRight } from 'src/shared/ui/leftToRight';

interface Props {
  /**
   * Words must be parted by single spaces: a double space would make an empty cell and shift the
   * positions after it.
   */
  phrase: string;
  /** Positions, counted from 0, whose words are left out. */
  hiddens?: number[];
  /** Shows the words of `hiddens` after all, highlighted. */
  revealed?: boolean;
  onPress?: () => void;
}

/** The numbered words of a phrase, in two columns. */
export function SeedPhrase({ phrase, hiddens = [], revealed = false, onPress }: Props) {
  // With 'a b c' and `hiddens` [1], the second cell gets index 2, an empty title and the test id
  // `2-true`; with `revealed` its title is 'b'. The position is the key because a phrase may hold
  // a word twice.
  const cells = phrase.split(' ').map((word, position) => {
    const isMarked = hiddens.includes(position);
    return (
      <SeedPhraseWord
        key={position}
        index={position + 1}
        title={isMarked && !revealed ? '' : word}
        hidden={isMarked && !revealed}
        revealed={isMarked && revealed}
        testID={`${position + 1}-${isMarked}`}
      />
    );
  });
  // 12 words make 6 and 6; an odd count puts the extra word in the second column, so 13 make 6 and
  // 7.
  const half = Math.floor(cells.length / 2);
  return (
    <TouchableOpacity accessible={false} disabled={!onPress} onPress={onPress} style={styles.grid}>
      <View style={styles.column}>{cells.slice(0, half)}</View>
      <View style={styles.column}>{cells.slice(half)}</View>
    </TouchableOpacity>
  );
}

/**
 * `hidden` and `revealed` are never both true, as they need opposite values of the grid's
 * `revealed`.
 */
interface WordProps {
  index: number;
  title: string;
  hidden: boolean;
  revealed: boolean;
  testID: string;
}

const SeedPhraseWord = ({ index, title, hidden, revealed, testID }: WordProps) => (
  <View
    style={[styles.cell, leftToRight, (hidden || revealed) && styles.marked, revealed && styles.revealed]}
    testID={testID}
  >
    <TextStyles.BodyM
      style={styles.index}
      testID={newSecretPhraseScreen.index}
    >{`${index}.`}</TextStyles.BodyM>
    {!hidden && (
      <FittedLine as={TextStyles.CalloutL} style={styles.word} testID={newSecretPhraseScreen.word}>
        {title}
      </FittedLine>
    )}
  </View>
);

/**
 * Plain cells have a transparent border, so marking a cell changes its colour and not its size.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: rem(8) },
  column: { flex: 1, gap: rem(8) },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: rem(44),
    paddingHorizontal: rem(14),
    borderWidth: 1,
    borderRadius: rem(22),
    borderColor: 'transparent',
    backgroundColor: Colors.white10,
  },
  marked: { borderColor: Colors.white },
  revealed: { backgroundColor: Colors.white30 },
  index: { minWidth: rem(22), color: Colors.white60, writingDirection: 'ltr' },
  word: { flexShrink: 1 },
});
