/*
 * Lays the offered words out as buttons and hands the pressed word itself, not its place, to
 * `onPress`. It neither knows nor shows which word is right and keeps nothing but the look of a
 * press, so judging the choice is up to the parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';

export interface ChoicesProps {
  choices: string[];
  onPress: (word: string) => void;
}

/** Four words to choose from, in two rows. */
export const WordChoices = ({ choices, onPress }: ChoicesProps) => (
  <View style={styles.rows}>
    {choices.map((word, index) => (
      <Pressable
        key={index}
        role="button"
        onPress={() => onPress(word)}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
        testID={`missingWord-${index}`}
      >
        {({ pressed }) => (
          <TextStyles.CalloutL style={pressed && styles.pressedWord}>{word}</TextStyles.CalloutL>
        )}
      </Pressable>
    ))}
  </View>
);

/**
 * Two bases of 40% and the gap fit in a row and a third does not, so four words wrap as 2 + 2;
 * `flexGrow` then fills the rest of the row.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', gap: rem(8) },
  choice: {
    flexGrow: 1,
    flexBasis: '40%',
    minHeight: rem(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(16),
    backgroundColor: Colors.white30,
  },
  pressed: { backgroundColor: Colors.white },
  pressedWord: { color: Colors.black },
});
