import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';

interface Props {
  head: ReactNode;
  headTestID?: string;
  children: ReactNode;
}

/** A heading over what the user can do, with a hairline between them. */
export const Card = ({ head, headTestID, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.head} testID={headTestID}>
      {head}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 1, borderRadius: rem(16), overflow: 'hidden' },
  head: { gap: rem(8), padding: rem(24), backgroundColor: Colors.white10 },
});
