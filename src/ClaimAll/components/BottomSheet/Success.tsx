import { useEffect } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  Button,
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  ButtonType,
  Colors,
  TextStyles,
  rem,
} from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { toRozivAmount } from 'src/utils/amounts';
import { useKeptWhileClosing } from '../../hooks/useKept';
import { getClaimedAmount } from '../../store/claimings';
import { Earnings } from './Earnings';

const messages = {
  tip: {
    id: 'ClaimAll.components.BottomSheet.Success.tip',
    defaultMessage: 'It may take a few minutes for your claimed $ROZIV to appear in your Available Balance',
  },
  action: { id: 'ClaimAll.components.BottomSheet.Success.action', defaultMessage: 'Back to home' },
};

/** The celebration behind the sheet plays first. */
const BUTTON_DELAY = 3000;

export function Success({ onClose }: { onClose: () => void }) {
  const claimed = useKeptWhileClosing(useAppSelector(getClaimedAmount));
  const { bottom } = useSafeAreaInsets();

  const sunk = useSharedValue(1);
  useEffect(() => sunk.set(withDelay(BUTTON_DELAY, withTiming(0, { duration: 500 }))), [sunk]);
  const rising = useAnimatedStyle(() => ({ marginBottom: -100 * sunk.get(), paddingTop: 50 * sunk.get() }));

  return (
    // Reaches to the sheet's edge, below which the button waits.
    <View style={[styles.page, { marginBottom: -bottom - rem(16), paddingBottom: bottom + rem(16) }]}>
      <Earnings isSuccess rozivAmount={toRozivAmount(claimed)} />
      <TextStyles.Footnote style={styles.tip}>
        <FormattedMessage {...messages.tip} />
      </TextStyles.Footnote>
      <Animated.View style={[styles.action, rising]}>
        <Button
          type={ButtonType.SECONDARY}
          size={ButtonSize.BIG}
          color={ButtonColor.SEMIWHITE}
          borderRadius={ButtonBorderRadius.ROUNDED_16}
          onPress={onClose}
        >
          <FormattedMessage {...messages.action} />
        </Button>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'flex-end', gap: rem(10), overflow: 'hidden' },
  tip: {
    marginHorizontal: rem(16),
    padding: rem(14),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
    color: Colors.white80,
    textAlign: 'center',
  },
  action: { marginHorizontal: rem(16) },
});
