import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';

interface Props {
  question: string;
  /** The field of its answer. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export const Question = ({ question, children, style }: Props) => (
  <View style={[styles.block, style]}>
    <TextStyles.BodyM>{question}</TextStyles.BodyM>
    {children}
  </View>
);

const styles = StyleSheet.create({ block: { gap: rem(12) } });
