/*
 * Shows a friends' battle with the player's score, the stake and the time left, and lets the
 * player share the invite. It serves both a battle just made and one opened from the log: the
 * created parameter picks the title, the analytics events and the way out. When the time is up,
 * ExpirationView calls into useBattleEnd, which leads to a refund popup, the battle's summary or a
 * popup that offers another try. Whether the invite was shared is kept in a ref until the screen
 * closes.
 */
import { useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import paperPlane from 'assets/images/hero/paper_plane.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { BN } from 'src/utils/decimal';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { ExpirationView } from '../components/SendChallenge/ExpirationView';
import { PlayersView } from '../components/SendChallenge/PlayersView';
import { StakeView } from '../components/SendChallenge/StakeView';
import { nftEvent } from '../events';
import { BC } from '../exchange/coins';
import { getStake } from '../friends/cards';
import { useBattleEnd } from '../hooks/useBattleEnd';
import { usePlayer } from '../hooks/usePlayer';
import { useShareChallenge } from '../hooks/useShareChallenge';
import { BattleMode } from '../store/enums';
import { nftGameActions } from '../store/nftGameSlice';

/**
 * The 24 hours in instructionsBody are fixed text, while the countdown runs to
 * challenge.expires_at, so a change of the time limit has to be made here too.
 */
const messages = {
  battleCreatedTitle: {
    id: 'Nft.screens.SendChallenge.battleCreatedTitle',
    defaultMessage: 'Battle created!',
  },
  battleTitle: { id: 'Nft.screens.SendChallenge.battleTitle', defaultMessage: 'Battle' },
  action: { id: 'Nft.screens.SendChallenge.action', defaultMessage: 'Send Battle' },
  instructionsTitle: {
    id: 'Nft.screens.SendChallenge.instructionsTitle',
    defaultMessage: 'Send Battle to Friends',
  },
  instructionsBody: {
    id: 'Nft.screens.SendChallenge.instructionsBody',
    defaultMessage:
      'Share the Battle invite to your friends. They must play within 24 hours. The winner will receive all the Battle Coins.',
  },
  battleExpiredPopupTitle: {
    id: 'Nft.screens.SendChallenge.battleExpiredPopupTitle',
    defaultMessage: 'Battle Expired',
  },
  battleExpiredPopupSubtitle: {
    id: 'Nft.screens.SendChallenge.battleExpiredPopupSubtitle',
    defaultMessage: 'Your Wager has been refunded. You can create a new Battle.',
  },
  battleExpiredPopupButtonText: {
    id: 'Nft.screens.SendChallenge.battleExpiredPopupButtonText',
    defaultMessage: 'Go back',
  },
};

/** The events of a battle that was just made, and of one from the log. */
const events = {
  created: {
    open: nftEvent.NFT_BATTLE_FRIENDSBATTLECREATED,
    send: nftEvent.NFT_BATTLE_BATTLECREATED_SENDBATTLE_CLICKED,
    close: nftEvent.NFT_BATTLE_BATTLECREATED_CLOSE_CLICKED,
  },
  opened: {
    open: nftEvent.NFT_BATTLE_FRIENDSBATTLEOPENED,
    send: nftEvent.NFT_BATTLE_BATTLEOPENED_SENDBATTLE_CLICKED,
    close: nftEvent.NFT_BATTLE_BATTLEOPENED_CLOSE_CLICKED,
  },
};

/** A battle that waits for a friend. */
export function SendChallenge({ route }: ScreenProps<'SendChallenge'>) {
  // Without created the screen acts as one opened from the log, so whoever has just made a battle
  // must pass it.
  const { challenge, created = false } = route.params;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { goBack, navigate, replace } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const player = usePlayer();
  const shareChallenge = useShareChallenge();
  // A ref, since nothing drawn depends on it. The refund popup also holds the close of an earlier
  // render, and through the ref that one still sees the current value.
  const isShared = useRef(false);
  const popup = useRef<ErrorPopupHandle>(null);
  const event = created ? events.created : events.opened;
  useMount(() => analytics.trackEvent(event.open));

  // Serves the bar's button, the refund popup's button and the popup's onClose, so leaving by way
  // of a popup is tracked as a close too.
  const close = () => {
    analytics.trackEvent(event.close);
    // The log's button tells of a battle that nobody knows of yet.
    if (created && !isShared.current) dispatch(nftGameActions.setHasSentBattlesUpdates(true));
    // A new battle leads to 'Nft' by name, whatever screen came before; one from the log returns
    // to where it was opened.
    if (created) navigate('Nft');
    else goBack();
  };

  // onFailed uses tryAgain, which this same call returns. That works because the callback runs
  // later; called while the hook itself still runs, it would throw, as tryAgain has no value yet.
  const { onExpired, tryAgain } = useBattleEnd(challenge, {
    onRefunded() {
      analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLEEXPIRED);
      // The subtitle tells of a refund, so it is left out when the stake is 0 and there is nothing
      // to give back.
      popup.current?.show({
        title: messages.battleExpiredPopupTitle,
        subtitle: getStake(challenge) > 0 ? messages.battleExpiredPopupSubtitle : undefined,
        buttonText: messages.battleExpiredPopupButtonText,
        onButtonPress: close,
      });
    },
    // Replacing takes this screen off the stack, so that going back from the summary doesn't
    // return to a battle that is over.
    onCompleted: () => replace('BattleSummary', { battleId: challenge.id, mode: BattleMode.FRIENDS_CREATE }),
    // The button tries again, while closing the popup leaves the screen through onClose.
    onFailed: () => popup.current?.show({ onButtonPress: tryAgain }),
  });

  const share = async () => {
    analytics.trackEvent(event.send);
    // The button drops the promise, so a rejection has to end here. The flag is set only once
    // sharing has settled; closing a new battle before that still marks the log.
    await shareChallenge(challenge).catch(() => undefined);
    isShared.current = true;
  };

  // Until the player is known and their profile has a score, PlayersView gets undefined as the
  // score.
  const own = challenge.racer_profiles.find(({ player_id }) => player_id === player?.id);
  return (
    <>
      <NavigationBar
        title={formatMessage(created ? messages.battleCreatedTitle : messages.battleTitle)}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={close}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <PlayersView player={player} score={own?.score?.total} />
          <StakeView stake={BC(new BN(getStake(challenge)))} />
        </View>
        <ExpirationView endsAt={challenge.expires_at} onExpired={onExpired} />
        <View style={styles.instructions}>
          <FastImage source={paperPlane} resizeMode="contain" style={styles.plane} />
          <TextStyles.TitleM role="heading" style={styles.text}>
            <FormattedMessage {...messages.instructionsTitle} />
          </TextStyles.TitleM>
          <TextStyles.BodyM style={[styles.text, styles.faint]}>
            <FormattedMessage {...messages.instructionsBody} />
          </TextStyles.BodyM>
        </View>
      </ScrollView>
      <Button onPress={() => void share()} style={[styles.button, { marginBottom: bottom + rem(16) }]}>
        <FormattedMessage {...messages.action} />
      </Button>
      <ErrorPopup ref={popup} onClose={close} />
    </>
  );
}

/**
 * Both flexGrow settings let the instructions fill and centre themselves in the height that is
 * left; on a small screen the content scrolls instead.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(12), paddingTop: rem(8), paddingHorizontal: rem(16) },
  instructions: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: rem(12) },
  plane: { width: rem(110), height: rem(86) },
  text: { marginTop: rem(8), textAlign: 'center' },
  faint: { color: Colors.white60 },
  button: { marginTop: rem(8), marginHorizontal: rem(16) },
});
