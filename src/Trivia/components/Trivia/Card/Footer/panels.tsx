/*
 * Draws the bordered panels that stand in a card's footer. The plain panel gives any content a
 * cyan edge and can add a green tint; the status panel builds on it, always with the tint, and
 * lays out a title, a body and an optional button. Both get their texts from the caller and hold
 * no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

/**
 * Kept outside the component, so each draw hands the border the same array.
 */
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

/**
 * Title and body are required by the type, though as nodes they may still be empty; only the
 * button changes the layout.
 */
interface StatusProps extends Record<'title' | 'body', ReactNode> {
  /** Stands beside the texts, or below them on narrow phones. Without it they are centred. */
  button?: ReactNode;
}

/** How the user's place in the pool stands. */
export function StatusPanel({ title, body, button }: StatusProps) {
  // On a wide phone the texts take flex 1, which pushes the button to the far edge; in a column
  // they keep their natural height.
  const isNarrow = useIsNarrow();
  return (
    <CyanPanel isGood>
      <View style={isNarrow ? styles.column : styles.row}>
        <View style={!isNarrow && styles.beside}>
          <TextStyles.CalloutL style={!button && styles.centred}>{title}</TextStyles.CalloutL>
          <TextStyles.Footnote style={[styles.body, !button && styles.centred]}>{body}</TextStyles.Footnote>
        </View>
        {button}
      </View>
    </CyanPanel>
  );
}

const styles = StyleSheet.create({
  panel: { padding: rem(12), borderWidth: 1, backgroundColor: Colors.darkPurple },
  good: { backgroundColor: 'rgba(38, 247, 187, 0.12)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  column: { gap: rem(12) },
  beside: { flex: 1 },
  centred: { textAlign: 'center' },
  body: { marginTop: rem(2), color: Colors.white80 },
});
