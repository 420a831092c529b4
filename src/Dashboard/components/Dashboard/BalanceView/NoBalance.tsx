import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Shimmer } from 'src/shared/ui/Shimmer';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';
import { circlingArrows } from '../actionIcons';

const messages = {
  loading: {
    id: 'Dashboard.components.Dashboard.BalanceView.NoBalance.loading',
    defaultMessage: 'Balance loading ...',
  },
  reload: {
    id: 'Dashboard.components.Dashboard.BalanceView.NoBalance.reload',
    defaultMessage: 'Reload balance',
  },
};

interface Props {
  isLoading: boolean;
  hasError: boolean;
  onReload: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the pill that shows while the balance loads. */
  testID?: string;
}

/** Stands in for an amount that is being read, or could not be. @shared */
export function NoBalance({ isLoading, hasError, onReload, style, testID }: Props) {
  if (hasError) {
    return (
      <TouchableOpacity
        role="button"
        activeOpacity={0.7}
        onPress={() => onReload()}
        style={[styles.pill, styles.button, style]}
      >
        <View style={styles.reach} />
        <TextStyles.CalloutM numberOfLines={1} style={styles.caption}>
          <FormattedMessage {...messages.reload} />
        </TextStyles.CalloutM>
        <View style={styles.holder}>
          <ReloadIcon />
        </View>
      </TouchableOpacity>
    );
  }
  if (!isLoading) return null;
  return (
    <View role="progressbar" aria-busy style={[styles.pill, styles.loading, style]} testID={testID}>
      <TextStyles.CalloutM numberOfLines={1} style={[styles.caption, styles.faint]}>
        <FormattedMessage {...messages.loading} />
      </TextStyles.CalloutM>
      <Shimmer />
    </View>
  );
}

const ReloadIcon = (props: SvgProps) => (
  <StrokedIcon
    size={[14, 14]}
    viewBox="0 0 17 16"
    path={circlingArrows.path + circlingArrows.faintPath}
    {...props}
  />
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: rem(8),
    minHeight: rem(32),
    paddingHorizontal: rem(14),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  button: { paddingEnd: rem(4) },
  loading: { overflow: 'hidden' },
  reach: innerTouchReach(rem(6)),
  caption: { flexShrink: 1 },
  faint: { color: Colors.white60 },
  holder: { padding: rem(5), borderRadius: rem(12), backgroundColor: Colors.white10 },
});
