/*
 * Draws a provider's mark and title in a gradient button. One derived `look` picks both the
 * button's style and the label's colour, so the two can't drift apart. The state comes from
 * outside; nothing is kept here.
 */
import type { ComponentType } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { loader18Dark } from 'assets/lottie/loader18Dark';
import { loader18White } from 'assets/lottie/loader18White';
import { Animation } from 'platform/animation';
import { Colors, rem } from 'src/shared/design';
import { ButtonLabel, GradientButton } from '../../GradientButton';

interface Props {
  title: MessageDescriptor;
  Icon: ComponentType;
  onPress: () => void;
  isPrimary?: boolean;
  isLoading?: boolean;
  /**
   * Blocks presses but leaves `look` alone, unlike `isUnavailable`.
   */
  disabled?: boolean;
  /** Disabled, and looks it. */
  isUnavailable?: boolean;
  isSmall?: boolean;
}

/** A button with a provider's mark. @shared */
export function SocialButton({
  title,
  Icon,
  onPress,
  isPrimary,
  isLoading,
  disabled,
  isUnavailable,
  isSmall,
}: Props) {
  // Being unavailable outranks being primary: with both set, the look is `flat` and the label
  // `white30`, not black on white.
  const look = isUnavailable ? 'flat' : isPrimary ? 'white' : 'faint';
  const source = isPrimary ? loader18Dark : loader18White;
  return (
    <GradientButton
      look={look}
      disabled={disabled || isUnavailable}
      loader={isLoading && <Animation source={source} autoPlay loop fit="cover" style={styles.loader} />}
      onPress={onPress}
      style={isSmall && styles.small}
    >
      <Icon />
      <ButtonLabel color={labelColors[look]}>
        <FormattedMessage {...title} />
      </ButtonLabel>
    </GradientButton>
  );
}

/**
 * Needs an entry for each value that `look` can take.
 */
const labelColors = { flat: Colors.white30, white: Colors.black, faint: Colors.white };

const styles = StyleSheet.create({
  small: { minHeight: rem(50) },
  loader: { width: rem(90), height: rem(30) },
});
