/*
 * Draws the pill that leads to the battle log, with a bell that carries a pink bubble while there
 * is something new. The caller decides both what counts as new and what a tap does; nothing is
 * remembered here, so the bubble stays until hasUpdates turns false.
 */
import { useId } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Colors, pinkGradient, rem, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

const messages = {
  new: { id: 'Nft.components.BattleMode.BattleLogButton.new', defaultMessage: 'New' },
  title: { id: 'Nft.components.BattleMode.BattleLogButton.title', defaultMessage: 'Battles' },
};

interface Props {
  hasUpdates: boolean;
  onBattleLogTap: () => void;
}

/** Opens the log of friends battles. */
export const BattleLogButton = ({ hasUpdates, onBattleLogTap }: Props) => (
  <TouchableOpacity role="button" onPress={onBattleLogTap} style={styles.pill}>
    <View style={innerTouchReach(rem(6))} />
    <View testID={heroScreen.bellIcon}>
      <BellWithBubble hasBubble={hasUpdates} />
    </View>
    <TextStyles.CalloutM allowFontScaling={false} testID={heroScreen.challengesText}>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
  </TouchableOpacity>
);

/**
 * The bubble is drawn after the bell and so lies over it, in the upper left: centre 5 and radius 4
 * take it from 1 to 9 on both axes of the 20 by 21 drawing. Colour alone would tell a screen
 * reader nothing, so the drawing gets a label as long as the bubble shows.
 */
function BellWithBubble({ hasBubble }: { hasBubble: boolean }) {
  // The gradient is found by its id, so each bell needs its own in case more than one is on the
  // screen.
  const pink = useId();
  const { formatMessage } = useIntl();
  return (
    <ScalableSvg size={[20, 21]} aria-label={hasBubble ? formatMessage(messages.new) : undefined}>
      <Defs>
        <LinearGradient id={pink} x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0} stopColor={pinkGradient[0]} />
          <Stop offset={1} stopColor={pinkGradient[1]} />
        </LinearGradient>
      </Defs>
      <Path
        d="M11 3A5.4 5.4 0 0 0 5.6 8.4V11.6L4.2 14.2Q3.8 15.4 5 15.4H17Q18.2 15.4 17.8 14.2L16.4 11.6V8.4A5.4 5.4 0 0 0 11 3ZM8.8 16.8A2.3 2.3 0 0 0 13.2 16.8Z"
        fill={Colors.white60}
      />
      {hasBubble && <Circle cx={5} cy={5} r={4} fill={`url(#${pink})`} />}
    </ScalableSvg>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: rem(32),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white10,
  },
});
