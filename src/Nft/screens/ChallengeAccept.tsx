/*
 * Shows a friend's invitation with both racers, the wager and its expiry, and lets the player take
 * it up. useInvitation delivers the access state, the invitation and the challenge, and is handed
 * tellFailure, which picks a popup for an error. A swipe refreshes the player, checks the coins
 * against the stake and only then calls accept, whose hook holds the callback that leads to run
 * and the gameplay screen. The popup and swipe refs are shared by these steps: when the refresh
 * fails or coins are short, the swipe is reset so that it can be tried again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch, useAppSelector } from 'src/shared/store/hooks';
import { chunk } from 'src/shared/ui/chunk';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { onLine } from 'src/shared/ui/onLine';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { BattlePrize } from '../components/ChallengeAccept/BattlePrize';
import { ExpirationTimer } from '../components/ChallengeAccept/ExpirationTimer';
import { NoAccess } from '../components/ChallengeAccept/NoAccess';
import { PrizeInfoBackground } from '../components/ChallengeAccept/PrizeInfoBackground';
import type { PopupButton } from '../components/ConfirmationPopup';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { EnergyIcon } from '../components/icons';
import { LoadingState } from '../components/LoadingState';
import { NftBattleV2Background } from '../components/NftBattleV2Background';
import { FlyingCoins } from '../components/RivalSearch/FlyingCoins';
import { Legs } from '../components/RivalSearch/Legs';
import { RivalsLightningSeparator } from '../components/RivalSearch/RivalsLightningSeparator';
import { BattleCoinLogoIcon } from '../components/shared/BattleCoinLogoIcon';
import { nftEvent } from '../events';
import { getStake } from '../friends/cards';
import { useBattleCoinsExchangeFeature } from '../hooks/useBattleCoinsExchangeFeature';
import { useChallengeAcceptAnimations } from '../hooks/useChallengeAcceptAnimations';
import { useInvitation } from '../hooks/useInvitation';
import { useLegsEnergy } from '../hooks/useLegs';
import { usePlayer } from '../hooks/usePlayer';
import { createProfile } from '../store/createProfile';
import { ApiInviteChallengeErrorCode, BattleMode } from '../store/enums';
import { getPlayer } from '../store/heroRequests';
import { nftGameActions } from '../store/nftGameSlice';
import { getAllLegs } from '../store/nftsSelectors';
import type { ChallengeInvitation } from '../store/records';
import { isRefusedFor } from '../store/refusals';

/**
 * The keys matter beyond the texts: refuse builds them from a name plus PopupTitle and
 * PopupSubtitle, so renaming one of a pair breaks its lookup.
 */
const messages = {
  title: { id: 'Nft.screens.ChallengeAccept.title', defaultMessage: 'Battle Invite' },
  loadingTitle: {
    id: 'Nft.screens.ChallengeAccept.loadingTitle',
    defaultMessage: 'Collecting your battle data',
  },
  loadingSubtitle: {
    id: 'Nft.screens.ChallengeAccept.loadingSubtitle',
    defaultMessage: 'This can take a few seconds...',
  },
  action: {
    id: 'Nft.screens.ChallengeAccept.action',
    defaultMessage: 'Battle Now <white>{bcLogo} {stake, number, ::.##}</white>',
  },
  later: { id: 'Nft.screens.ChallengeAccept.later', defaultMessage: 'Save for later' },
  disclaimer: {
    id: 'Nft.screens.ChallengeAccept.disclaimer',
    defaultMessage:
      'By accepting this challenge, you will put the required Battle Coins into the Battle wager.',
  },
  noEnergy: { id: 'Nft.screens.ChallengeAccept.noEnergy', defaultMessage: 'No Energy' },
  adRefillButtonTitle: {
    id: 'Nft.screens.ChallengeAccept.adRefillButtonTitle',
    defaultMessage: 'Add Energy',
  },
  popupGoBack: { id: 'Nft.screens.ChallengeAccept.popupGoBack', defaultMessage: 'Go back' },
  battleCapReachedPopupTitle: {
    id: 'Nft.screens.ChallengeAccept.battleCapReachedPopupTitle',
    defaultMessage: 'Battle cap reached',
  },
  battleCapReachedPopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.battleCapReachedPopupSubtitle',
    defaultMessage: "You've reached the maximum of 20 Battles. Delete or play a Battle to continue.",
  },
  battleInvitationCapReachedPopupTitle: {
    id: 'Nft.screens.ChallengeAccept.battleInvitationCapReachedPopupTitle',
    defaultMessage: 'Battle Taken',
  },
  battleInvitationCapReachedPopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.battleInvitationCapReachedPopupSubtitle',
    defaultMessage:
      'Cannot access this battle as its been already accepted by the maximum amount of users allowed.',
  },
  invitedToOwnBattlePopupTitle: {
    id: 'Nft.screens.ChallengeAccept.invitedToOwnBattlePopupTitle',
    defaultMessage: 'Your Own Battle',
  },
  invitedToOwnBattlePopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.invitedToOwnBattlePopupSubtitle',
    defaultMessage: "You can't accept this battle, because it was created by you.",
  },
  battleNotFoundPopupTitle: {
    id: 'Nft.screens.ChallengeAccept.battleNotFoundPopupTitle',
    defaultMessage: 'Battle not found',
  },
  battleNotFoundPopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.battleNotFoundPopupSubtitle',
    defaultMessage:
      'The battle may have been played by someone else, cancelled by the sender, or it expired.',
  },
  notEnoughBattleCoinsPopupTitle: {
    id: 'Nft.screens.ChallengeAccept.notEnoughBattleCoinsPopupTitle',
    defaultMessage: 'Not enough Battle Coins',
  },
  notEnoughBattleCoinsPopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.notEnoughBattleCoinsPopupSubtitle',
    defaultMessage: 'To play this challenge, please top up.',
  },
  notEnoughBattleCoinsPopupButton: {
    id: 'Nft.screens.ChallengeAccept.notEnoughBattleCoinsPopupButton',
    defaultMessage: 'Top Up',
  },
  notEnoughBattleCoinsDisabledPopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.notEnoughBattleCoinsDisabledPopupSubtitle',
    defaultMessage: 'Sorry exchanges are temporary unavailable, please try later.',
  },
  notEnoughBattleCoinsDisabledPopupButton: {
    id: 'Nft.screens.ChallengeAccept.notEnoughBattleCoinsDisabledPopupButton',
    defaultMessage: 'Ok',
  },
  friendsDisabledPopupTitle: {
    id: 'Nft.screens.ChallengeAccept.friendsDisabledPopupTitle',
    defaultMessage: 'Friends Battles locked',
  },
  friendsDisabledPopupSubtitle: {
    id: 'Nft.screens.ChallengeAccept.friendsDisabledPopupSubtitle',
    defaultMessage: 'Complete an Arena Battle to unlock it',
  },
};

/**
 * Cuts the ending off the keys: 'battleNotFoundPopupTitle' gives 'battleNotFound', while 'title'
 * or 'loadingTitle' doesn't match and drops out as never.
 */
type Titled<Key> = Key extends `${infer Name}PopupTitle` ? Name : never;

/**
 * Pairs a reason with its texts. 'battleNotFound' leads to battleNotFoundPopupTitle and
 * battleNotFoundPopupSubtitle, and a name that lacks either key is rejected by the type checker.
 * The result holds message descriptors, not translated text.
 */
const refuse = (
  reason: string | number,
  name: Exclude<Titled<keyof typeof messages>, 'notEnoughBattleCoins'>,
) => ({
  reason,
  title: messages[`${name}PopupTitle`],
  subtitle: messages[`${name}PopupSubtitle`],
});

/** Why an invitation can't be followed: the first reason that fits is told. */
const refusals = [
  refuse(ApiInviteChallengeErrorCode.PLAYER_BATTLE_CAP_REACHED, 'battleCapReached'),
  refuse(ApiInviteChallengeErrorCode.BATTLE_INVITATION_CAP_REACHED, 'battleInvitationCapReached'),
  refuse(ApiInviteChallengeErrorCode.INVITED_TO_OWN_BATTLE, 'invitedToOwnBattle'),
  refuse(404, 'battleNotFound'),
];

const TopUpButton: PopupButton = (props) => (
  <Button
    color={ButtonColor.WHITE}
    icon={<BattleCoinLogoIcon aria-label="" width={rem(24)} height={rem(24)} tint={Colors.black} />}
    {...props}
  />
);

/** A friend has sent a battle. Who accepts it puts in the same wager, and runs. */
export function ChallengeAccept({ route }: ScreenProps<'ChallengeAccept'>) {
  const { token, onFinish } = route.params;
  const dispatch = useAppDispatch();
  const { goBack, navigate, replace } = useAppNavigation();
  const player = usePlayer();
  // Only the first of the player's legs can run here. It's undefined for a player without any,
  // which is why the uses below check for it.
  const [legs] = useAppSelector(getAllLegs);
  const { hasEnoughEnergy, adRefillEnabled } = useLegsEnergy(legs?.id);
  const { isExchangeEnabled } = useBattleCoinsExchangeFeature();
  const popup = useRef<ErrorPopupHandle>(null);
  const swipe = useRef<SwipeHandle>(null);

  // Does nothing until the player and legs are both there. onFinish is handed on to the gameplay,
  // since this screen is replaced and can't report the end itself.
  const run = (to: ChallengeInvitation) => {
    if (!player || !legs) return;
    const battlePlayer = { player, nft: legs, mode: BattleMode.FRIENDS_ACCEPT };
    replace('NftGameplay', { battlePlayer, invitationId: to.id, onFinish });
  };
  const tellFailure = (error: unknown) => {
    const refusal = refusals.find(({ reason }) => isRefusedFor(error, reason));
    // For an error that fits none of the refusals the popup gets no texts from here, and its
    // button loads the invitation again. For a known refusal the button goes back instead.
    if (!refusal) return popup.current?.show({ onButtonPress: load });
    const { reason, title, subtitle } = refusal;
    if (reason === ApiInviteChallengeErrorCode.PLAYER_BATTLE_CAP_REACHED)
      analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLECAP);
    popup.current?.show({ title, subtitle, buttonText: messages.popupGoBack, onButtonPress: goBack });
  };
  // tellFailure uses load, and load comes out of this very call. So the hook may call tellFailure
  // later, but not while this call is still running, when load isn't initialized yet.
  const { access, invitation, challenge, load } = useInvitation(route.params, tellFailure, run);
  // Undefined until the challenge has arrived, which differs from a stake of 0. handleAccept
  // relies on that difference.
  const stake = challenge && getStake(challenge);

  const { stakes, accept } = useChallengeAcceptAnimations(stake, () => {
    if (invitation) run(invitation);
  });

  const explainLock = useEffectEvent(() =>
    popup.current?.show({
      title: messages.friendsDisabledPopupTitle,
      subtitle: messages.friendsDisabledPopupSubtitle,
      buttonText: messages.popupGoBack,
      onButtonPress: goBack,
    }),
  );
  // The lock is explained when access turns to 'locked', not at each render. The effect hangs on
  // this boolean alone, and explainLock, being an effect event, stays out of the dependencies.
  const isLocked = access === 'locked';
  useEffect(() => {
    if (isLocked) explainLock();
  }, [isLocked]);

  // Both versions share the title and reset the swipe when their button is pressed, so the player
  // can swipe again. With the exchange on, the button also opens CurrencyExchange on top of this
  // screen, and going back from there finds the invitation still here. With it off, resetting is
  // all the button does.
  const askForCoins = () => {
    const resetSwipe = () => swipe.current?.reset();
    popup.current?.show(
      isExchangeEnabled
        ? {
            title: messages.notEnoughBattleCoinsPopupTitle,
            subtitle: messages.notEnoughBattleCoinsPopupSubtitle,
            buttonText: messages.notEnoughBattleCoinsPopupButton,
            buttonComponent: TopUpButton,
            onButtonPress() {
              resetSwipe();
              navigate('CurrencyExchange');
            },
          }
        : {
            title: messages.notEnoughBattleCoinsPopupTitle,
            subtitle: messages.notEnoughBattleCoinsDisabledPopupSubtitle,
            buttonText: messages.notEnoughBattleCoinsDisabledPopupButton,
            onButtonPress: resetSwipe,
          },
    );
  };

  // The player is fetched anew before the coins are compared, because the balance in the store can
  // be out of date by the time of the swipe. If that fails, accept isn't reached: the swipe goes
  // back, and the popup's button starts over from the top, tracking included.
  const handleAccept = async () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_RECEIVEDLINK_BATTLENOW);
    const now = await dispatch(getPlayer());
    if (!getPlayer.fulfilled.match(now)) {
      swipe.current?.reset();
      return popup.current?.show({ onButtonPress: () => void handleAccept() });
    }
    if (stake === undefined) return;
    // A missing balance counts as 0. The comparison is strict, so 100 coins are enough for a stake
    // of 100, while 99 lead to askForCoins.
    if ((now.payload.battle_coins ?? 0) < stake) return askForCoins();
    if (invitation && hasEnoughEnergy) accept();
  };

  const close = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_RECEIVEDLINK_CLOSE);
    goBack();
  };
  // Differs from close in its event and in the mark for received battles, which is set only if the
  // route carries a token.
  const saveForLater = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_RECEIVEDLINK_SAVEFORLATER);
    // The log's button tells where it is.
    if (token) dispatch(nftGameActions.setHasReceivedBattlesUpdates(true));
    goBack();
  };
  const addEnergy = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_ADDENERGY, { location: 'battle_invite' });
    // No energyToRestore is given, so AdLoading falls back to 1 and announces "+1". navigate keeps
    // this screen beneath, and the ad's goBack returns to it.
    if (legs) navigate('AdLoading', { legsId: legs.id });
  };

  // The other racer is found by exclusion: the first profile whose player_id isn't the player's.
  // Before the challenge has arrived it's undefined, and only the player's own legs can be drawn.
  const opponent = challenge?.racer_profiles.find(({ player_id }) => player_id !== player?.id);
  // The first button under the scroll view has three faces. With enough energy it can be swiped,
  // without it the ad button takes its place if refills are enabled, and otherwise the swipe stays
  // disabled and reads "No Energy". The fallbacks of 0 for the expiry and the stake fill the time
  // before the challenge arrives, while LoadingState is loading. FlyingCoins comes last so that
  // it's drawn above the rest.
  const renderInvitation = () => (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={close}
      />
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <View style={styles.rivals}>
            {player && legs && (
              <Legs racerProfile={createProfile({ player, nft: legs })} isDisabled={!hasEnoughEnergy} />
            )}
            {opponent && <Legs isOpponent racerProfile={opponent} />}
            <RivalsLightningSeparator />
          </View>
          <PrizeInfoBackground style={styles.prize}>
            <ExpirationTimer endsAt={challenge?.expires_at ?? 0} />
            <BattlePrize stakes={stakes} />
            <View style={styles.divider} />
            <TextStyles.Footnote style={styles.disclaimer}>
              <FormattedMessage {...messages.disclaimer} />
            </TextStyles.Footnote>
          </PrizeInfoBackground>
        </ScrollView>
        <View style={styles.actions}>
          {!hasEnoughEnergy && adRefillEnabled ? (
            <Button
              color={ButtonColor.WHITE}
              icon={<EnergyIcon aria-label="" size={19} />}
              onPress={addEnergy}
            >
              <FormattedMessage {...messages.adRefillButtonTitle} />
            </Button>
          ) : (
            <SwipeableButton ref={swipe} disabled={!hasEnoughEnergy} onSwipe={() => void handleAccept()}>
              <SwipeText stake={stake ?? 0} hasEnergy={hasEnoughEnergy} />
            </SwipeableButton>
          )}
          <Button type={ButtonType.TERTIARY} color={ButtonColor.WHITE} onPress={saveForLater}>
            <FormattedMessage {...messages.later} />
          </Button>
        </View>
      </SafeAreaView>
      <FlyingCoins stakes={stakes} />
    </>
  );

  // access picks the view. While it's undefined there is only the loading state, 'open' without a
  // challenge draws the invitation together with the loading state, and 'locked' or 'closed' draws
  // NoAccess. The popup is mounted in all these cases, because its ref must be there for whichever
  // step has something to tell. Its onClose leaves the screen.
  return (
    <View style={styles.screen}>
      <NftBattleV2Background isCalm />
      {access === 'open' && renderInvitation()}
      {(access === 'locked' || access === 'closed') && <NoAccess onButtonPress={goBack} />}
      <LoadingState
        isLoading={access === undefined || (access === 'open' && !challenge)}
        title={<FormattedMessage {...messages.loadingTitle} />}
        subtitle={<FormattedMessage {...messages.loadingSubtitle} />}
      />
      <ErrorPopup ref={popup} onClose={goBack} />
    </View>
  );
}

/**
 * react-intl uses this for the part of the action message inside its white tags. It's made once,
 * outside the component, so it keeps its identity between renders.
 */
const White = chunk(TextStyles.CalloutL, { color: Colors.white });

/**
 * The number format in the action message keeps at most two decimals: a stake of 12.5 reads 12.5,
 * and 12.346 reads 12.35 in English.
 */
const SwipeText = ({ stake, hasEnergy }: { stake: number; hasEnergy: boolean }) => (
  <TextStyles.CalloutL style={styles.label}>
    {hasEnergy ? (
      <FormattedMessage
        {...messages.action}
        values={{
          white: White,
          stake,
          bcLogo: (
            <View style={onLine(16)}>
              <BattleCoinLogoIcon width={rem(16)} height={rem(16)} />
            </View>
          ),
        }}
      />
    ) : (
      <FormattedMessage {...messages.noEnergy} />
    )}
  </TextStyles.CalloutL>
);

/**
 * In content, flexGrow with space-between spreads the racers and the prize over a tall screen, and
 * still lets them scroll on a low one.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'space-between', gap: rem(12), paddingTop: rem(16) },
  // Rivals stand on the same sides in every language.
  rivals: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: rem(4),
    direction: 'ltr',
  },
  prize: { marginHorizontal: rem(16) },
  divider: { height: 1, backgroundColor: Colors.white10 },
  disclaimer: { padding: rem(12), color: Colors.white60, textAlign: 'center' },
  actions: { gap: rem(4), paddingTop: rem(12), paddingHorizontal: rem(16), paddingBottom: rem(4) },
  label: { color: Colors.white60, textAlign: 'center' },
});
