/*
 * Lists the quests either as a column of full cards or as a row that snaps from card to card. Both
 * forms share the data, the keys and the loading of more at the end; only the layout props differ.
 * Nothing is drawn without quests.
 */
import { FlatList, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useQuests } from '../../../hooks/useQuests';
import type { QuestContainer } from '../../../store/records';
import { Card, useCardWidths } from './Card';

const getKey = ({ quest }: QuestContainer) => String(quest.id);

/** The quests in a row, or below one another. */
export function QuestsList({ isVertical = false }: { isVertical?: boolean }) {
  const { quests, load } = useQuests();
  const { bottom } = useSafeAreaInsets();
  const { small } = useCardWidths();
  // Has to stay below the hooks, which React needs to run in the same order on each render.
  if (!quests) return null;

  // A single quest has no neighbour to hint at, so it takes the full width even in a row.
  const areFullSize = isVertical || quests.length === 1;
  // Each snap moves by one card and one gap: with rem at one to one and a frame of 375, that is
  // 303 + 8 = 311. The next card then stops where the first one stood, 10 from the edge.
  const layout = isVertical
    ? { contentContainerStyle: [styles.column, { paddingBottom: bottom + rem(12) }] }
    : {
        horizontal: true,
        showsHorizontalScrollIndicator: false,
        snapToInterval: small + GAP,
        snapToAlignment: 'start' as const,
        decelerationRate: 'fast' as const,
        contentContainerStyle: styles.row,
      };
  return (
    <FlatList
      data={quests}
      keyExtractor={getKey}
      renderItem={({ item }) => (
        <Card container={item} isFullSize={areFullSize} style={!isVertical && styles.inRow} />
      )}
      onEndReached={() => void load()}
      {...layout}
    />
  );
}

/**
 * Used for both the space between cards and the snap step. If the two differed, the cards would
 * drift further off with each swipe.
 */
const GAP = rem(8);

/**
 * The row has its own bottom padding, so inRow clears the margin that a full-size card brings.
 */
const styles = StyleSheet.create({
  column: { paddingHorizontal: rem(10) },
  row: { gap: GAP, paddingHorizontal: rem(10), paddingBottom: rem(12) },
  inRow: { marginBottom: 0 },
});
