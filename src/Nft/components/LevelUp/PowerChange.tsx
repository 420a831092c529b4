/*
 * Draws the old power, an arrow and the new power in one row, for both level-up cards.
 */
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { LevelArrow, StepBoostGrayIcon, StepBoostIcon } from '../icons';

/**
 * Shown as they are, with no rounding or comparison, so the caller provides values ready for
 * display.
 */
export interface PowerProps {
  oldPower: number;
  newPower: number;
}

/** Power before and after. */
export const PowerChange = ({ oldPower, newPower }: PowerProps) => (
  <View style={styles.row}>
    <StepBoostGrayIcon size={20} opacity={0.6} />
    <TextStyles.TitleS allowFontScaling={false} style={styles.old}>
      {oldPower}
    </TextStyles.TitleS>
    <View style={styles.arrow}>
      <LevelArrow style={mirrored} />
    </View>
    <StepBoostIcon size={20} />
    <TextStyles.TitleS allowFontScaling={false} style={styles.new}>
      {newPower}
    </TextStyles.TitleS>
  </View>
);

/**
 * The old value is dimmed and the new one glows. The arrow fills the space between, and any excess
 * length is clipped.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(6), padding: rem(16) },
  old: { color: Colors.white60 },
  arrow: { flex: 1, alignItems: 'flex-end', overflow: 'hidden' },
  new: { textShadowRadius: 3.6, textShadowColor: 'rgba(255, 255, 255, 0.6)' },
});
