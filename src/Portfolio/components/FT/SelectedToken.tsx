/*
 * Draws a token icon with a small arrow disc at its start side, either as a button or as a plain
 * picture. Whether onPress is given decides which; both forms share the same circles and the same
 * badge size. It keeps no state.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Colors, rem } from 'src/shared/design';
import { sendScreen } from 'src/shared/testIds';
import { ArrowRightUpIcon } from './ArrowRightUpIcon';
import { TokenIcon } from './TokenIcon';

const messages = {
  change: { id: 'Portfolio.components.FT.SelectedToken.change', defaultMessage: 'Choose another token' },
};

interface Props {
  iconUrl?: string;
  onPress?: () => void;
  /** Draws it for a light ground. */
  dark?: boolean;
}

/** The token that is being sent, behind an arrow that leaves. */
export function SelectedToken({ iconUrl, onPress, dark }: Props) {
  const { formatMessage } = useIntl();
  // Built once for both returns below. The arrow comes after the icon, so it lies on top where the
  // two meet.
  const circles = (
    <>
      <TokenIcon iconUrl={iconUrl} size={32} testID={sendScreen.selectedTokenIcon} />
      <View style={[styles.arrow, dark && styles.light]}>
        <ArrowRightUpIcon dark={dark} testID={sendScreen.arrowRightUpIcon} />
      </View>
    </>
  );
  // Without a handler there is no button role and no label, so a screen reader does not announce
  // an action that would do nothing.
  if (!onPress) return <View style={styles.badge}>{circles}</View>;
  return (
    <TouchableOpacity
      role="button"
      aria-label={formatMessage(messages.change)}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.badge}
    >
      <View style={styles.reach} />
      {circles}
    </TouchableOpacity>
  );
}

/**
 * Border and fill of the arrow's disc share this colour, so the border reads as part of the disc.
 */
const RING = '#3a0d45';

/**
 * The badge is 62 wide and the icon 32, pushed to the end, which leaves 30 units at the start for
 * the arrow. The light style must follow arrow in the style array to override its colours.
 */
const styles = StyleSheet.create({
  badge: { width: rem(62), height: rem(32), alignItems: 'flex-end' },
  reach: innerTouchReach(rem(6)),
  arrow: {
    position: 'absolute',
    top: rem(-2),
    start: 0,
    borderWidth: rem(2),
    borderRadius: rem(18),
    borderColor: RING,
    backgroundColor: RING,
  },
  light: { borderColor: Colors.white, backgroundColor: '#EDE6F5' },
});
