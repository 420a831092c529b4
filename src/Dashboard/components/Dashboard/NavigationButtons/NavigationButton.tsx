/*
 * Draws a square-cornered choice of the home screen as a tile: an icon above a one-line label,
 * with an optional dot in the corner. The whole tile is one pressable that shrinks under the
 * finger, and the dot lies over its face without taking part in the layout.
 */
import type { ReactElement } from 'react';
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { LinearGradient } from 'platform/gradient';
import { Colors, Icon, IconFilling, IconSize, TextStyles, rem, type IconType } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { PinkDot } from './icons';

const messages = {
  new: {
    id: 'Dashboard.components.Dashboard.NavigationButtons.NavigationButton.new',
    defaultMessage: 'New',
  },
};

interface Props {
  title: MessageDescriptor;
  /**
   * Icon types are strings at runtime and elements are objects, so a `typeof` test is enough to
   * tell them apart. An element is drawn as it is, with its own size and colour.
   */
  icon: ReactElement | IconType;
  /** A dot without a number. */
  showBadge?: boolean;
  /** A dot with this number, if it is above 0. */
  badge?: number;
  onPress: () => void;
  testID: string;
}

/**
 * What remains in `props` is `onPress` and `testID`, which go straight to the pressable. With
 * `badge` 3 the dot holds a 3, with `showBadge` alone it is empty, and with neither there is no
 * dot.
 */
export function NavigationButton({ title, icon, showBadge = false, badge = 0, ...props }: Props) {
  const { formatMessage } = useIntl();
  // The spoken hint "New" depends on `showBadge` alone; a number by itself doesn't add it.
  return (
    <PressableScale
      role="button"
      accessibilityHint={showBadge ? formatMessage(messages.new) : undefined}
      delayAnimation
      style={styles.tile}
      {...props}
    >
      <LinearGradient colors={[Colors.white10, Colors.white5]} style={styles.face}>
        <View testID={homeScreen.buttonIcon}>
          {typeof icon === 'string' ? (
            <Icon type={icon} size={IconSize.BIG} filling={IconFilling.FILLED} />
          ) : (
            icon
          )}
        </View>
        <FittedLine as={TextStyles.CalloutM} maxFontSizeMultiplier={1.3} testID={homeScreen.label}>
          <FormattedMessage {...title} />
        </FittedLine>
      </LinearGradient>
      {(showBadge || badge > 0) && (
        <View style={styles.badge} testID="tileBadge">
          <PinkDot />
          {badge > 0 && (
            <TextStyles.CalloutM allowFontScaling={false} style={styles.count}>
              {badge}
            </TextStyles.CalloutM>
          )}
        </View>
      )}
    </PressableScale>
  );
}

/**
 * `count` is wider than the 26-unit dot and positioned absolutely, so a longer number stays
 * centred over the dot without stretching it. The face has less padding at its end to leave the
 * label more room.
 */
const styles = StyleSheet.create({
  tile: { flex: 1, borderRadius: rem(16), boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)' },
  face: {
    justifyContent: 'space-between',
    height: rem(84),
    padding: rem(12),
    paddingEnd: rem(2),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white5,
  },
  badge: { position: 'absolute', top: rem(6), end: rem(6), alignItems: 'center', justifyContent: 'center' },
  count: { position: 'absolute', width: rem(40), textAlign: 'center' },
});
