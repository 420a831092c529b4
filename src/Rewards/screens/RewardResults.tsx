/*
 * Holds the result of a draw back behind a loading picture, then shows a win or a lose card on a
 * matching backdrop. A single timer, started on mount, both reveals the result and marks the offer
 * as opened in the rewards store. The cross and the button share one handler, which reports the
 * result and goes back.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import loseBackdrop from 'assets/images/rewards/bg_lose_default.webp';
import winBackdrop from 'assets/images/rewards/bg_win_default.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, rem } from 'src/shared/design';
import { useIsSameUser } from 'src/shared/hooks/useIsSameUser';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { Confetti } from 'src/shared/ui/Confetti';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { Loading } from '../components/RewardResults/Loading';
import { LoseCard } from '../components/RewardResults/LoseCard';
import { resultLooks } from '../components/RewardResults/parts';
import { WinCard } from '../components/RewardResults/WinCard';
import { winLoseEvent } from '../events';
import { getWinStatusForAnalytics, isWinnerOf } from '../store/offerStatus';
import { rewardsActions } from '../store/rewardsSlice';

const messages = {
  close: { id: 'Rewards.screens.RewardResults.close', defaultMessage: 'Close' },
};

const SUSPENSE = 3000;

export function RewardResults({ route }: ScreenProps<'RewardResults'>) {
  const { offer } = route.params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const isSameUser = useIsSameUser();
  const [isRevealed, setRevealed] = useState(false);

  // The result counts as opened also for a user who leaves earlier: the details show it from then on.
  useMount(() => {
    // Nothing clears this timer: a clean-up on unmount would lose the mark for a user who leaves
    // within the three seconds. For them `setRevealed` has no effect any more, but the dispatch
    // still counts.
    setTimeout(() => {
      setRevealed(true);
      // Asked when the timer fires, not on mount, so that a change of user in between keeps the
      // mark out of the next user's state.
      if (isSameUser()) dispatch(rewardsActions.setWinLoseOpened(offer.id));
    }, SUSPENSE);
  });

  const close = () => {
    analytics.trackEvent(winLoseEvent.CLOSED, { result: getWinStatusForAnalytics(offer) });
    goBack();
  };

  // This return has to stay below all the hooks, which must run in the same order before and after
  // the reveal.
  if (!isRevealed) return <Loading imageUrl={offer.image_url} />;

  // The offer comes from the route params, so a later read of the list does not change the result
  // on the screen.
  const isWinner = isWinnerOf(offer);
  return (
    <ImageBackground source={isWinner ? winBackdrop : loseBackdrop} resizeMode="cover" style={styles.screen}>
      <NavigationBar leftButtonType={LeftButtonType.CLOSE} onLeftButtonPress={close} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {isWinner ? (
          <WinCard imageUrl={offer.image_url} />
        ) : (
          <LoseCard offer={offer} style={resultLooks.frame} />
        )}
      </ScrollView>
      <Button
        color={ButtonColor.SEMIWHITE}
        onPress={close}
        style={[styles.close, { marginBottom: rem(16) + bottom }]}
      >
        <FormattedMessage {...messages.close} />
      </Button>
      {isWinner && <Confetti />}
    </ImageBackground>
  );
}

/**
 * The bottom margin of the button is set inline, as it depends on the device: with an inset of 34
 * it is rem(16) + 34.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flexGrow: 1, justifyContent: 'center' },
  close: { marginTop: rem(16), marginHorizontal: rem(30) },
});
