/*
 * Lists questions as pressable rows with thin lines between them. The caller's list props are
 * spread first, so the ones set here win.
 */
import type { ComponentProps } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Colors, rem } from 'src/shared/design';
import type { AiQuestion } from '../../store/rozivAiApi';
import { HistoryItem } from './HistoryItem';

interface Props extends Pick<ComponentProps<typeof FlatList>, 'refreshControl' | 'style'> {
  data: AiQuestion[];
  isLiked: boolean;
  onItemPress: (question: AiQuestion) => void;
}

/**
 * The key joins index and id, such as `0-7`, and stays unique even if an id occurs twice.
 * `extraData` names the one input of the rows that is not in `data`. With taps handled while the
 * keyboard is up, the first tap on a row already counts.
 */
export const HistoryFlatList = ({ data, isLiked, onItemPress, ...list }: Props) => (
  <FlatList
    {...list}
    data={data}
    extraData={isLiked}
    keyExtractor={({ id }, index) => `${index}-${id}`}
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    ItemSeparatorComponent={Separator}
    renderItem={({ item }) => <HistoryItem item={item} isLiked={isLiked} onPress={onItemPress} />}
  />
);

/**
 * Defined once outside the list, so its identity holds and the lines are not mounted anew on each
 * render.
 */
const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({ line: { height: rem(1), backgroundColor: Colors.white10 } });
