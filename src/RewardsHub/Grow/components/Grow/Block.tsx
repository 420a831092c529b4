import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

export const Card = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.card, style]} />;

/** A part of the page under its title. */
export const Block = ({ title, children }: { title: MessageDescriptor; children: ReactNode }) => (
  <View style={styles.block}>
    <TextStyles.TitleS role="heading">
      <FormattedMessage {...title} />
    </TextStyles.TitleS>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: rem(4), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  block: { gap: rem(12) },
});
