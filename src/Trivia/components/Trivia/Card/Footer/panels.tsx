import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

const CYAN = ['rgba(225, 243, 255, 0.4)', 'rgba(29, 255, 255, 0.4)'] as const;

/** A footer with a cyan edge. */
export const CyanPanel = ({ isGood = false, children }: { isGood?: boolean; children: ReactNode }) => (
  <GradientBorderedView
    colors={CYAN}
    startPoint={leftMiddle}
    endPoint={rightMiddle}
    borderRadius={12}
    style={[styles.panel, isGood && styles.good]}
  >
    {children}
  </GradientBorderedView>
);

interface StatusProps extends Record<'title' | 'body', ReactNode> {
  /** Stands beside the texts, which are centred without it. */
  button?: ReactNode;
}

/** How the user's place in the pool stands. */
export const StatusPanel = ({ title, body, button }: StatusProps) => (
  <CyanPanel isGood>
    <View style={styles.row}>
      <View style={styles.texts}>
        <TextStyles.CalloutL style={!button && styles.centred}>{title}</TextStyles.CalloutL>
        <TextStyles.Footnote style={[styles.body, !button && styles.centred]}>{body}</TextStyles.Footnote>
      </View>
      {button}
    </View>
  </CyanPanel>
);

const styles = StyleSheet.create({
  panel: { padding: rem(12), borderWidth: 1, backgroundColor: Colors.darkPurple },
  good: { backgroundColor: 'rgba(38, 247, 187, 0.12)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  texts: { flex: 1, gap: rem(2) },
  centred: { textAlign: 'center' },
  body: { color: Colors.white80 },
});
