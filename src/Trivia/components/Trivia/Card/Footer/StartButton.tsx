/*
 * Draws the glowing button that starts the round. It has no busy or disabled state and passes each
 * press on, so the caller has to guard against a second tap.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { mirrored } from 'libs/design-kit/mirrored';
import { Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

const messages = {
  start: {
    id: 'Trivia.components.Trivia.Card.Footer.StartButton.messages.start',
    defaultMessage: 'Start your round',
  },
};

export const StartButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={styles.glow}>
    <GradientBorderedView
      colors={['#8EF6D0', '#30EDF6']}
      startPoint={leftMiddle}
      endPoint={rightMiddle}
      borderRadius={12}
      style={styles.bar}
    >
      <TextStyles.CalloutL>
        <FormattedMessage {...messages.start} />
      </TextStyles.CalloutL>
      <View style={[styles.arrow, mirrored]}>
        <Icon type={IconType.ARROW_RIGHT} />
      </View>
    </GradientBorderedView>
  </TouchableOpacity>
);

/**
 * The arrow is out of the flow, which centres the label in the whole bar and not in the room
 * beside the icon. `end` makes it change sides in a right-to-left layout. The glow needs a radius
 * of its own for its shadow to follow the rounded bar.
 */
const styles = StyleSheet.create({
  glow: { borderRadius: rem(12), boxShadow: '0 0 20px rgba(48, 237, 246, 0.4)' },
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    height: rem(56),
    borderWidth: 1,
    backgroundColor: 'rgba(48, 237, 246, 0.16)',
  },
  arrow: { position: 'absolute', end: rem(16) },
});
