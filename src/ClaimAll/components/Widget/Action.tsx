import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, pinkGradient, rem, TextStyles } from 'src/shared/design';

const messages = {
  title: { id: 'ClaimAll.components.Widget.Action.title', defaultMessage: 'Claim' },
};

interface Props {
  title?: MessageDescriptor;
  icon?: ReactNode;
  disabled?: boolean;
  /** Disabled, it loses its colour: it won't be back in a moment. */
  greysOut?: boolean;
  onPress: () => void;
}

const GREY = [Colors.white30, Colors.white30] as const;

/** The widget's button. */
export const Action = ({
  title = messages.title,
  icon,
  disabled = false,
  greysOut = false,
  onPress,
}: Props) => (
  <TouchableOpacity
    role="button"
    activeOpacity={0.8}
    disabled={disabled}
    onPress={onPress}
    style={styles.button}
  >
    <LinearGradient
      colors={disabled && greysOut ? GREY : pinkGradient}
      style={[styles.face, disabled && { opacity: greysOut ? 0.3 : 0.5 }]}
    >
      {icon}
      <TextStyles.CalloutM style={styles.label}>
        <FormattedMessage {...title} />
      </TextStyles.CalloutM>
    </LinearGradient>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { maxWidth: '62%' },
  face: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    minWidth: rem(76),
    minHeight: rem(44),
    paddingHorizontal: rem(14),
    borderRadius: rem(12),
  },
  label: { flexShrink: 1, textAlign: 'center' },
});
