import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import ground from 'assets/images/polls/choice.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import type { PollOption } from '../../store/polls/records';
import { getConfigConfigForType } from '../Dashboard/VoteCard/toggleLook';
import { ToggleType } from '../Vote/looks';
import { ToggleMark } from '../Vote/ToggleMark';

interface Props {
  option: PollOption;
  selected: boolean;
  nothingSelected: boolean;
  onSelect: (option: PollOption) => void;
}

/** An option of a poll that lists them. Once one is chosen, the others dim. */
export const Choice = memo(function Choice({ option, selected, nothingSelected, onSelect }: Props) {
  return (
    <PressableScale
      role="radio"
      aria-checked={selected}
      weight="light"
      onPress={() => onSelect(option)}
      style={[styles.card, selected && styles.selected, !selected && !nothingSelected && styles.dimmed]}
      testID={`pollOption-${option.value}`}
    >
      <FastImage source={ground} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <View style={styles.texts}>
        <TextStyles.CalloutL>{option.title}</TextStyles.CalloutL>
        {option.description !== option.title && (
          <TextStyles.BodyS style={styles.description}>{option.description}</TextStyles.BodyS>
        )}
      </View>
      <ToggleMark look={getConfigConfigForType(ToggleType.VOTE)} selected={selected} />
    </PressableScale>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: rem(64),
    padding: rem(16),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: 'rgba(255, 255, 255, 0.2)',
    overflow: 'hidden',
  },
  selected: {
    borderColor: 'rgba(37, 247, 188, 0.60)',
    boxShadow: '0 4px 10px rgba(42, 240, 200, 0.3)',
  },
  dimmed: { opacity: 0.5 },
  texts: { width: '80%', gap: rem(2) },
  description: { color: Colors.white60 },
});
