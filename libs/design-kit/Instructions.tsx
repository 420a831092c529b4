/*
 * Turns a list of texts into steps numbered from 1, between an optional heading and an optional
 * warning, for which an empty string counts as none. An empty list still leaves the container with
 * its margins.
 */
import { StyleSheet, View } from 'react-native';
import { Instruction } from './Instruction';
import { TextStyles } from './TextStyles';
import { rem } from './units';

interface InstructionsProps {
  title?: string;
  /**
   * The position serves as both key and number, so a step put in front renumbers the rest.
   */
  instructions: readonly string[];
  warning?: string;
}

/** Numbered steps, with a heading and a note if there are any. */
export const Instructions = ({ title, instructions, warning }: InstructionsProps) => (
  <>
    {!!title && <TextStyles.TitleM>{title}</TextStyles.TitleM>}
    <View style={styles.steps}>
      {instructions.map((text, index) => (
        <Instruction key={index} step={index + 1} title={text} isLast={index === instructions.length - 1} />
      ))}
    </View>
    {!!warning && <TextStyles.Footnote style={styles.warning}>{warning}</TextStyles.Footnote>}
  </>
);

const styles = StyleSheet.create({
  steps: { justifyContent: 'space-between', marginTop: rem(12), marginBottom: rem(16) },
  warning: { marginBottom: rem(10) },
});
