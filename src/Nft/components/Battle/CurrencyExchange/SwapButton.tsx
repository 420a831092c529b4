import { StyleSheet, TouchableOpacity } from 'react-native';
import { useIntl } from 'react-intl';
import { touchReach } from 'libs/design-kit/touchReach';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { pinkGradient, rem } from 'src/shared/design';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

const messages = {
  swap: { id: 'Nft.components.Battle.CurrencyExchange.SwapButton.swap', defaultMessage: 'Swap' },
};

/** Each arrow has its head on the outer side. */
const ARROWS = 'M9.5 4V20L4 14.5M14.5 20V4L20 9.5';

/** Makes the coins of an exchange change places. */
export const SwapButton = ({ onPress }: { onPress?: () => void }) => (
  <TouchableOpacity
    role="button"
    aria-label={useIntl().formatMessage(messages.swap)}
    activeOpacity={0.8}
    onPress={onPress}
    style={touchReach(rem(8))}
    testID="swapButton"
  >
    <LinearGradient colors={pinkGradient} start={leftMiddle} end={rightMiddle} style={styles.pill}>
      <StrokedIcon size={[24, 24]} path={ARROWS} strokeWidth={2} />
    </LinearGradient>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    width: rem(56),
    height: rem(36),
    borderRadius: rem(18),
  },
});
