/*
 * Provides the common look of a task: a numbered title row with room for something at its end.
 * TaskCard puts that row in a plain bordered box, while InProgress takes TaskRow and taskLook to
 * build a pressable card.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';

interface Props {
  index: number;
  title: string;
  numberColor?: string;
  titleColor?: string;
  borderColor: string;
  isSmall?: boolean;
  /** Stands at the end of the row. */
  end?: ReactNode;
}

/** A task that can't be pressed. */
export function TaskCard({ borderColor, ...row }: Props) {
  return (
    <View style={[taskLook.card, { borderColor }]}>
      <TaskRow {...row} />
    </View>
  );
}

/**
 * Colours left out keep the text style's own.
 */
export function TaskRow({
  index,
  title,
  numberColor,
  titleColor,
  isSmall = false,
  end,
}: Omit<Props, 'borderColor'>) {
  const Text = isSmall ? TextStyles.CalloutM : TextStyles.CalloutL;
  return (
    <View style={taskLook.row}>
      <Text style={numberColor && { color: numberColor }}>{index}.</Text>
      <Text style={[taskLook.title, titleColor && { color: titleColor }]}>{title}</Text>
      {end}
    </View>
  );
}

/**
 * The title takes the free width, which pushes the end part to the edge and lets long titles wrap.
 */
export const taskLook = StyleSheet.create({
  card: { borderWidth: 1, borderColor: Colors.white10, borderRadius: rem(16), overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8), padding: rem(16) },
  title: { flex: 1 },
});
