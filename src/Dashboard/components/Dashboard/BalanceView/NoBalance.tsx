/*
 * Picks one of three results from two flags: a pill that reloads on a press, a shimmering pill
 * that only informs, or nothing. It keeps no state, so its parent can render it all the time and
 * leave the choice to it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { ReloadPill } from 'src/shared/ui/ReloadPill';
import { Shimmer } from 'src/shared/ui/Shimmer';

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
  /**
   * Goes to whichever pill is shown.
   */
  style?: StyleProp<ViewStyle>;
  /** Marks the pill that shows while the balance loads. */
  testID?: string;
}

/** Stands in for an amount that is being read, or could not be. @shared */
export function NoBalance({ isLoading, hasError, onReload, style, testID }: Props) {
  // The error is checked first, so if both flags are set the user gets the reload pill and not the
  // loading one.
  if (hasError) {
    return (
      <ReloadPill onPress={onReload} style={style}>
        <FormattedMessage {...messages.reload} />
      </ReloadPill>
    );
  }
  // Neither loading nor failed: the amount speaks for itself.
  if (!isLoading) return null;
  return (
    <View role="progressbar" aria-busy style={[styles.pill, style]} testID={testID}>
      <TextStyles.CalloutM numberOfLines={1} style={styles.caption}>
        <FormattedMessage {...messages.loading} />
      </TextStyles.CalloutM>
      <Shimmer />
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the shimmer to the rounded shape of the pill.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    minHeight: rem(32),
    paddingHorizontal: rem(14),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
    overflow: 'hidden',
  },
  caption: { flexShrink: 1, color: Colors.white60 },
});
