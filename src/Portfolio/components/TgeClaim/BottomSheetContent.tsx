/*
 * Fills the claim sheet with either the offer, which is the amount and the control that claims it,
 * or the success view. The sheet owns the loading and success state; `MetaTransaction` reports
 * loading back through `setIsLoading`. The one thing remembered here is the amount on offer,
 * frozen while a claim runs.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import coin from 'assets/images/portfolio/claimed_coin.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { NavigationBarSize, RightButtonType } from 'src/shared/ui/NavigationBar/types';
import { tgeClaimEvent } from '../../events';
import { Allocation } from './Allocation';
import { MetaTransaction } from './MetaTransaction';
import { Success } from './Success';

const messages = {
  title: { id: 'Portfolio.components.TgeClaim.BottomSheetContent.title', defaultMessage: 'TGE Claim' },
  titleSuccess: {
    id: 'Portfolio.components.TgeClaim.BottomSheetContent.titleSuccess',
    defaultMessage: '$ROZIV claimed!',
  },
};

interface Props {
  /** What can be claimed now. */
  allocation: string;
  /** What was claimed, once the contract has told it. */
  claimed?: string;
  /**
   * Picks the view and the title. It outranks loading: once true, the success view shows whatever
   * `isLoading` says.
   */
  isSuccess: boolean;
  isLoading: boolean;
  setIsLoading: (isLoading: boolean) => void;
  onClose: () => void;
}

export function BottomSheetContent({
  allocation,
  claimed,
  isSuccess,
  isLoading,
  setIsLoading,
  onClose,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  // Hides the close button from the start of the claim on, also after success, where `Success`
  // brings its own ways out.
  const hasBegun = isLoading || isSuccess;

  // From the swipe on, a fresh reading of the lock-ups would tell what is left, not what was claimed.
  const [shown, setShown] = useState(allocation);
  // Setting state during render lets React render again before the children do, so no stale amount
  // is seen, and the comparison ends the loop. Say 120 is on offer: if a reading of 0 arrives
  // after the swipe, 120 stays. Should loading end without success, the amount follows the
  // readings again.
  if (!hasBegun && shown !== allocation) setShown(allocation);

  // For the cross only. `Success` gets the bare `onClose`, since it tracks events of its own.
  const close = () => {
    analytics.trackEvent(tgeClaimEvent.CLOSE_CLICKED);
    onClose();
  };

  // On success the amount told by the contract wins. Until `claimed` is defined, the frozen amount
  // stands in for it.
  return (
    <View style={[styles.content, { paddingBottom: bottom }]}>
      <NavigationBar
        ignoreSafeArea
        size={NavigationBarSize.SMALL}
        title={<FormattedMessage {...(isSuccess ? messages.titleSuccess : messages.title)} />}
        rightButtonType={hasBegun ? undefined : RightButtonType.CLOSE}
        onRightButtonPress={close}
      />
      {isSuccess ? (
        <Success allocation={claimed ?? shown} onClose={onClose} />
      ) : (
        <View style={styles.claim}>
          <Allocation value={shown} stretched>
            <FastImage source={coin} resizeMode="contain" aria-hidden style={styles.coin} />
          </Allocation>
          <MetaTransaction setIsLoading={setIsLoading} />
        </View>
      )}
    </View>
  );
}

/**
 * The side padding is on `claim` and not on `content`, because `Success` pads its own columns.
 */
const styles = StyleSheet.create({
  content: { flex: 1, gap: rem(20), paddingTop: rem(16) },
  claim: { flex: 1, gap: rem(20), paddingHorizontal: rem(16), paddingBottom: rem(16) },
  // Takes only the room that is left.
  coin: { flexGrow: 1, width: rem(160), height: 0, maxHeight: rem(160) },
});
