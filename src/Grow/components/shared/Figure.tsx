import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { TextStyleComponent } from 'libs/design-kit/createTextStyle';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { rem, TextStyles } from 'src/shared/design';
import { looks } from './looks';

interface Props {
  title: MessageDescriptor;
  as?: TextStyleComponent;
  children: ReactNode;
}

/** A column of a card: a figure on one line, below its name. */
export const Figure = ({ title, as = TextStyles.CalloutL, children }: Props) => (
  <View style={styles.column}>
    <TextStyles.Footnote style={looks.dim}>
      <FormattedMessage {...title} />
    </TextStyles.Footnote>
    <FittedLine as={as} style={styles.figure}>
      {children}
    </FittedLine>
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'flex-start', gap: rem(2) },
  figure: { fontVariant: ['tabular-nums'] },
});
