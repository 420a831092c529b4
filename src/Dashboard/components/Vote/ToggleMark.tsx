import type { ComponentType } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';

interface Look extends Pick<ViewStyle, 'flexDirection' | 'boxShadow' | 'backgroundColor' | 'borderWidth'> {
  tick: ComponentType;
  size: number;
  gap: number;
  align: ViewStyle['alignItems'];
  multiline: boolean;
}

interface Props {
  look: Look;
  title?: string;
  selected: boolean;
}

/** The round mark of an option, with a tick once it is chosen. */
export const ToggleMark = ({ look, title, selected }: Props) => {
  const { tick: Tick, size, gap, align, flexDirection = 'row', multiline, ...frame } = look;
  return (
    <View style={{ flexDirection, alignItems: align, gap }}>
      <View
        style={[
          styles.mark,
          { width: size, height: size, borderRadius: size / 2 },
          { borderWidth: frame.borderWidth, backgroundColor: frame.backgroundColor },
          { borderColor: selected ? Colors.white : Colors.white30, boxShadow: frame.boxShadow },
        ]}
      >
        {selected && <Tick />}
      </View>
      {!!title && <TextStyles.BodyS style={multiline && styles.wide}>{title}</TextStyles.BodyS>}
    </View>
  );
};

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center' },
  wide: { flex: 1 },
});
