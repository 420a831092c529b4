/*
 * Draws a row of four tabs for picking a moment on the minting curve. The choice belongs to the
 * parent, which passes it in and hears of presses; the panel's own state is whether it has run
 * short of width. That is found out from its laid-out position after the first layout, not
 * computed beforehand.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { stepsExchange } from 'src/shared/testIds';
import { MintingCurveMoment } from './moments';

/**
 * The ids are the keys of the translations. If one is renamed here alone, its label falls back to
 * the default English.
 */
const messages = {
  atLaunch: { id: 'Dashboard.components.MintingCurve.BottomPanel.atLaunch', defaultMessage: 'AT LAUNCH' },
  weekAgp: { id: 'Dashboard.components.MintingCurve.BottomPanel.weekAgp', defaultMessage: '7D AGO' },
  today: { id: 'Dashboard.components.MintingCurve.BottomPanel.today', defaultMessage: 'TODAY' },
  in1Y: { id: 'Dashboard.components.MintingCurve.BottomPanel.in1Y', defaultMessage: 'IN 1Y' },
};

/**
 * The order of the tabs on the screen, from the past to the future.
 */
const buttons = [
  [MintingCurveMoment.AT_LAUNCH, messages.atLaunch],
  [MintingCurveMoment.WEEK_AGO, messages.weekAgp],
  [MintingCurveMoment.TODAY, messages.today],
  [MintingCurveMoment.IN_1Y, messages.in1Y],
] as const;

interface Props {
  moment: MintingCurveMoment;
  /**
   * Also called when the selected tab is pressed again, so it should bear a repeated moment.
   */
  onChange: (moment: MintingCurveMoment) => void;
}

/** Chooses the moment. Its buttons move closer where it would reach the screen's edges. */
export function BottomPanel({ moment: selected, onChange }: Props) {
  // Goes from false to true and not back. Tighter tabs give the panel more room, and a switch that
  // reacted to this would widen them again and flicker. The paddings drop from 16 to 8 on both
  // sides of four tabs, which frees 4 × 16 = 64. The measured x counts from the parent, so the
  // parent's placement of the panel decides when this happens.
  const [isNarrow, setNarrow] = useState(false);
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => nativeEvent.layout.x < rem(8) && setNarrow(true)}
      style={styles.panel}
    >
      {buttons.map(([moment, label]) => (
        <TouchableOpacity
          key={moment}
          role="tab"
          aria-selected={moment === selected}
          onPress={() => onChange(moment)}
          style={[
            styles.button,
            { paddingHorizontal: rem(isNarrow ? 8 : 16) },
            moment === selected && styles.selected,
          ]}
          testID={stepsExchange.momentButton}
        >
          <View style={styles.reach} />
          <TextStyles.CalloutM numberOfLines={1} maxFontSizeMultiplier={1.2}>
            <FormattedMessage {...label} />
          </TextStyles.CalloutM>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The maximum width and the shrinking tabs work together: if the tighter padding is still not
 * enough, the labels are cut to their one line instead of pushing the panel past its parent.
 */
const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    maxWidth: '100%',
    marginVertical: rem(12),
    borderRadius: rem(100),
    backgroundColor: Colors.white10,
  },
  button: { flexShrink: 1, paddingVertical: rem(8), borderRadius: rem(16) },
  selected: { backgroundColor: Colors.white10 },
  reach: innerTouchReach(rem(6)),
});
