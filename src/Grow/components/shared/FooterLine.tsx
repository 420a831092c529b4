import type { ReactNode, Ref } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { looks } from './looks';

interface Props {
  title: MessageDescriptor;
  children: ReactNode;
  ref?: Ref<View>;
}

/** The last line of a header's widget: a name and its figure. */
export const FooterLine = ({ title, children, ref }: Props) => (
  <View ref={ref} collapsable={false} style={[looks.row, styles.line]}>
    <TextStyles.FootnoteCaps style={[looks.dim, looks.shrink]}>
      <FormattedMessage {...title} />
    </TextStyles.FootnoteCaps>
    <TextStyles.CalloutL style={styles.figure}>{children}</TextStyles.CalloutL>
  </View>
);

const styles = StyleSheet.create({
  line: { marginHorizontal: rem(16), marginVertical: rem(12) },
  figure: { fontVariant: ['tabular-nums'] },
});
