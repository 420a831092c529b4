import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from './Colors';
import { TextStyles } from './TextStyles';
import { rem } from './units';

interface InstructionProps {
  step?: number | string;
  title?: string;
  subtitle?: string;
  /** No line leads on from the last step. */
  isLast?: boolean;
}

/** A numbered step. Large system text widens its circle, and what hangs on the circle follows. */
export function Instruction({ step, title, subtitle, isLast = false }: InstructionProps) {
  const [circle, setCircle] = useState(rem(29));
  return (
    <View style={!isLast && styles.spaced}>
      {!isLast && <View style={[styles.connector, { top: circle, start: rem(circle / 2) }]} />}
      <View style={styles.row}>
        <View>
          <View
            onLayout={({ nativeEvent }) => setCircle(nativeEvent.layout.width)}
            style={[styles.circle, { borderRadius: circle, borderWidth: circle ? rem(2) : 0 }]}
          >
            <TextStyles.CalloutL style={styles.step}>{step}</TextStyles.CalloutL>
          </View>
        </View>
        <TextStyles.BodyM style={[styles.title, { marginTop: (circle - TITLE_LINE_HEIGHT) / 2 }]}>
          {title}
        </TextStyles.BodyM>
      </View>
      {!!subtitle && <TextStyles.Footnote style={styles.subtitle}>{subtitle}</TextStyles.Footnote>}
    </View>
  );
}

/** The line height of `BodyM`. The title's first line stands level with the number. */
const TITLE_LINE_HEIGHT = rem(22.4);

const styles = StyleSheet.create({
  spaced: { paddingBottom: rem(30) },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  circle: {
    minWidth: rem(30),
    minHeight: rem(30),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.white60,
  },
  step: { color: Colors.white60, textAlign: 'center' },
  title: { flex: 1, marginStart: rem(20) },
  subtitle: { color: Colors.white60, marginTop: rem(12), marginStart: rem(50) },
  connector: { position: 'absolute', bottom: 0, width: rem(2), backgroundColor: Colors.white10 },
});
