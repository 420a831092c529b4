/*
 * Lets a player put a wager on a run already made and creates the battle from it. The typed text
 * is the source of truth: each render turns it into a wager with the current balance, checks that
 * against the configured limits, and shows either the swipe button or the reason the wager is
 * refused. A swipe hands the challenge id and the amount to the request hook. Success replaces
 * this screen with the one for sending the challenge; failure opens the error popup, which can run
 * the same request again. Leaving early goes through a confirmation popup.
 */
import { useEffect, useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, IconType, rem, TextStyles } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { BN, cut } from 'src/utils/decimal';
import { isUnknownOutcome } from 'src/utils/nearErrorHelpers';
import { Disclaimer } from '../components/Battle/CurrencyExchange/Disclaimer';
import { ChallengeStakeInput } from '../components/ChallengeStake/ChallengeStakeInput';
import { shortenNumber } from '../components/ChallengeStake/shortenNumber';
import { ConfirmationPopup } from '../components/ConfirmationPopup';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { LoadingState } from '../components/LoadingState';
import { nftEvent } from '../events';
import { BC, inlineLogo, type CoinInput } from '../exchange/coins';
import { useChallengeStake } from '../hooks/useChallengeStake';
import { useBattleCoinsBalance } from '../hooks/usePlayer';
import { getBattleConfigs } from '../store/nftGameSelectors';

const messages = {
  title: { id: 'Nft.screens.ChallengeStake.title', defaultMessage: 'Select Wager' },
  action: { id: 'Nft.screens.ChallengeStake.action', defaultMessage: 'Create battle' },
  disclaimer: {
    id: 'Nft.screens.ChallengeStake.disclaimer',
    defaultMessage: 'Set your wager! This cannot be changed later on.',
  },
  minValueError: {
    id: 'Nft.screens.ChallengeStake.minValueError',
    defaultMessage: 'Minimum {bc} <bold>{min, number, ::.##}</bold>',
  },
  maxValueError: {
    id: 'Nft.screens.ChallengeStake.maxValueError',
    defaultMessage: 'Maximum {bc} <bold>{max}</bold>',
  },
  notEnoughError: { id: 'Nft.screens.ChallengeStake.notEnoughError', defaultMessage: 'Insuficient funds' },
  popupTitle: { id: 'Nft.screens.ChallengeStake.popupTitle', defaultMessage: 'Are you sure?' },
  popupSubtitle: {
    id: 'Nft.screens.ChallengeStake.popupSubtitle',
    defaultMessage: 'If you cancel your battle, you will lose your progress and energy.',
  },
  popupQuit: { id: 'Nft.screens.ChallengeStake.popupQuit', defaultMessage: 'Quit' },
  popupGoBack: { id: 'Nft.screens.ChallengeStake.popupGoBack', defaultMessage: 'Go back' },
  loadingTitle: { id: 'Nft.screens.ChallengeStake.loadingTitle', defaultMessage: 'Creating your battle' },
  loadingSubtitle: {
    id: 'Nft.screens.ChallengeStake.loadingSubtitle',
    defaultMessage: 'This can take a few seconds...',
  },
  errorTitle: { id: 'Nft.screens.ChallengeStake.errorTitle', defaultMessage: 'Something went wrong' },
  errorTryAgain: { id: 'Nft.screens.ChallengeStake.errorTryAgain', defaultMessage: 'Try again' },
};

/** Why a wager can't be set. */
enum StakeError {
  /**
   * As the first member of a numeric enum this is 0, which is falsy. An error has to be compared
   * with undefined, as the screen does; a plain truth test would let a wager below the minimum
   * pass as valid.
   */
  MIN,
  MAX,
  NOT_ENOUGH,
}

/**
 * Indexed by the error with no fallback, just like problems below, so a new StakeError needs an
 * entry in both.
 */
const errorEvents = {
  [StakeError.MIN]: nftEvent.NFT_BATTLE_SELECTWAGER_ERRORMINIMUM,
  [StakeError.MAX]: nftEvent.NFT_BATTLE_SELECTWAGER_ERRORMAX,
  [StakeError.NOT_ENOUGH]: nftEvent.NFT_BATTLE_SELECTWAGER_ERRORINSUFICIENT,
};

interface Limits {
  min: number;
  max: number;
}

/** Each bound may be reached. */
function findError({ amount, balance }: CoinInput, { min, max }: Limits): StakeError | undefined {
  // A missing amount makes the optional call undefined, and its negation true, so empty input is
  // reported as below the minimum. Past this line the amount is known to exist.
  if (!amount?.gte(min)) return StakeError.MIN;
  // The maximum is checked before the balance, so it wins when both are exceeded. With min 10, max
  // 100 and a balance of 50, a wager of 120 gives MAX, 60 gives NOT_ENOUGH, and 50 passes.
  if (amount.gt(max)) return StakeError.MAX;
  return amount.gt(balance) ? StakeError.NOT_ENOUGH : undefined;
}

/** The knob returns once the swipe has been seen. */
const RESET_DELAY = 200;

/** The player has run, and sets what the battle is for. */
export function ChallengeStake({ route }: ScreenProps<'ChallengeStake'>) {
  const { challengeId } = route.params;
  const { formatMessage } = useIntl();
  const { navigate, replace } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const configs = useAppSelector(getBattleConfigs);
  // Without configs both bounds fall back to 0, and an amount above 0 then counts as over the
  // maximum.
  const limits = { min: configs?.challenge_stake_min ?? 0, max: configs?.challenge_stake_max ?? 0 };
  // Besides the check, this caps what the max button fills in, which starts from the smaller of
  // balance and upper limit: with a limit of 100, a balance of 50 picks 50 and a balance of 300
  // picks 100.
  const balance = new BN(useBattleCoinsBalance());
  // The initial value is read on the first render only. Limits that change later affect the check,
  // but don't rewrite the text.
  const [text, setText] = useState(String(limits.min));
  // Derived on each render and not stored, so a new balance rechecks the same text without any
  // syncing.
  const wager = BC(balance, text);
  const error = findError(wager, limits);

  const swipe = useRef<SwipeHandle>(null);
  const quitPopup = useRef<PopupHandle>(null);
  const errorPopup = useRef<ErrorPopupHandle>(null);
  // A ref will do, because nothing drawn depends on it: the failure callback writes it and
  // leaveDoubt reads it. It describes the latest failure only.
  const mayBeTaken = useRef(false);
  // Success uses replace and not navigate, which takes this screen off the stack, so going back
  // from the next one doesn't return to a wager that is already set.
  const { loading, makeRequest } = useChallengeStake(
    (challenge) => replace('SendChallenge', { challenge, created: true }),
    (failure) => {
      // Set before the popup is shown, since closing the popup reads it.
      mayBeTaken.current = isUnknownOutcome(failure);
      // The button runs create directly, so a retry also sends the swipe event again, though
      // nobody swiped.
      errorPopup.current?.show({
        error: failure,
        title: messages.errorTitle,
        buttonText: messages.errorTryAgain,
        onButtonPress: create,
      });
    },
  );
  // The close button asks before it leaves; going back by other means would skip that question.
  useDisableBackNavigation();

  useEffect(() => {
    // The text is a dependency too, so each edit that is still wrong is reported. With a minimum
    // of 10, changing 5 to 6 sends the minimum event twice, though the error stays the same.
    if (error !== undefined) analytics.trackEvent(errorEvents[error]);
  }, [error, text]);

  function create(): void {
    analytics.trackEvent(nftEvent.NFT_BATTLE_SELECTWAGER_CREATEBATTLE_SWIPED);
    // The promise isn't awaited, because the result arrives through the two callbacks given to
    // useChallengeStake. The button is drawn only when findError found nothing, which already
    // rules out a missing amount; the check also narrows the type.
    if (wager.amount) void makeRequest(challengeId, wager.amount.toNumber());
    // By the time this fires the button may be gone, with the screen replaced or an error box in
    // its place, so the ref can be null.
    setTimeout(() => swipe.current?.reset(), RESET_DELAY);
  }
  const askToQuit = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_SELECTWAGER_CLOSE_CLICKED);
    quitPopup.current?.present();
  };
  const quit = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_CLOSEWAGERPOPUP_QUIT_CLICKED);
    navigate('Nft');
  };
  /** There is no other wager to choose for a battle that may have one: the log tells. */
  const leaveDoubt = () => {
    // After a failure with a known outcome the player stays here, and can change the wager or
    // swipe again.
    if (mayBeTaken.current) navigate('Nft');
  };

  return (
    <>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={askToQuit}
      />
      <KeyboardAvoidingScrollView contentContainerStyle={styles.content}>
        <ChallengeStakeInput
          coinInput={wager}
          error={error !== undefined}
          onChange={setText}
          onMaxPress={() => setText(cut(BN.min(balance, limits.max)).toString())}
        />
      </KeyboardAvoidingScrollView>
      <View style={{ paddingBottom: bottom }}>
        <Disclaimer icon={IconType.ALERT} message={messages.disclaimer} />
        <View style={styles.action}>
          {error === undefined ? (
            <SwipeableButton ref={swipe} onSwipe={create}>
              <SwipeLabel>
                <FormattedMessage {...messages.action} />
              </SwipeLabel>
            </SwipeableButton>
          ) : (
            <Problem error={error} coin={wager.coin} {...limits} />
          )}
        </View>
      </View>
      <KeyboardAvoidingView />
      <LoadingState
        isLoading={loading}
        title={<FormattedMessage {...messages.loadingTitle} />}
        subtitle={<FormattedMessage {...messages.loadingSubtitle} />}
      />
      <ErrorPopup ref={errorPopup} onClose={leaveDoubt} />
      <PopupPresenter
        ref={quitPopup}
        component={ConfirmationPopup}
        tapBackgroundToClose
        forwardProps={{
          title: <FormattedMessage {...messages.popupTitle} />,
          subtitle: <FormattedMessage {...messages.popupSubtitle} />,
          buttonText: <FormattedMessage {...messages.popupGoBack} />,
          secondaryButtonText: <FormattedMessage {...messages.popupQuit} />,
          // Nothing was changed by opening the popup, so going back has only the event to send.
          onButtonPress: () => analytics.trackEvent(nftEvent.NFT_BATTLE_CLOSEWAGERPOPUP_GOBACK_CLICKED),
          onSecondaryButtonPress: quit,
        }}
      />
    </>
  );
}

const problems = {
  [StakeError.MIN]: messages.minValueError,
  [StakeError.MAX]: messages.maxValueError,
  [StakeError.NOT_ENOUGH]: messages.notEnoughError,
};

/**
 * All values are passed for every error, and each message takes the ones it names; the one for
 * insufficient funds takes none. The minimum goes in as a number, because its message formats it
 * with at most two decimals, while the maximum is shortened beforehand and inserted as it is.
 */
const Problem = ({ error, coin, min, max }: Limits & { error: StakeError; coin: CoinInput['coin'] }) => (
  <View style={styles.problem}>
    <TextStyles.BodyM>
      <FormattedMessage
        {...problems[error]}
        values={{ bc: inlineLogo(coin, 18), min, max: shortenNumber(max), bold: chunk(TextStyles.CalloutL) }}
      />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingTop: rem(8), paddingHorizontal: rem(16) },
  action: { padding: rem(16) },
  problem: {
    alignItems: 'center',
    justifyContent: 'center',
    height: rem(60),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.pink30,
    backgroundColor: Colors.pink10,
  },
});
