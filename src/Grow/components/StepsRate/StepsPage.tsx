import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, rem } from 'src/shared/design';

interface Props {
  header: ReactNode;
  /** Between the sections, in design units. */
  gap: number;
  children: ReactNode;
}

/** The frame of the screens about the step jar's rate. */
export function StepsPage({ header, gap, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      {header}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { gap: rem(gap), paddingBottom: bottom + rem(24) }]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.darkPurple },
  content: { paddingHorizontal: rem(16), paddingTop: rem(24) },
});
