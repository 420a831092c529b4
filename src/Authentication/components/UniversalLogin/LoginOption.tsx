/*
 * Draws one chip of a radio group, with an icon and a label on a gradient plate. It keeps no
 * state: isActive alone decides the gradient, the glow, the opacity and the checked state, and a
 * press is only reported to the parent.
 */
import type { ComponentType } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { gradients } from '../GradientButton';
import type { OptionIconProps } from './optionIcons';

interface Props {
  isActive: boolean;
  text: MessageDescriptor;
  Icon: ComponentType<OptionIconProps>;
  /**
   * Also called when the chip is already active, as nothing here filters the press.
   */
  onPress: () => void;
}

export function LoginOption({ isActive, text, Icon, onPress }: Props) {
  // Set on the icon and the label separately and not on the chip, so the plate's border and
  // gradient do not fade with them.
  const opacity = isActive ? 1 : 0.3;
  return (
    <Pressable
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[styles.chip, isActive && styles.glow]}
    >
      <View style={styles.reach} />
      <LinearGradient colors={gradients[isActive ? 'pink' : 'none']} style={styles.plate}>
        <Icon opacity={opacity} />
        <TextStyles.CalloutS style={[styles.label, { opacity }]}>
          <FormattedMessage {...text} />
        </TextStyles.CalloutS>
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: { borderRadius: rem(16) },
  glow: { boxShadow: `0 0 ${rem(20)}px ${Colors.pink30}` },
  // A chip is 36 points high, a finger needs 44.
  reach: innerTouchReach(rem(4)),
  plate: {
    ...leftToRight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(6),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white5,
  },
  label: { textAlign: 'center' },
});
