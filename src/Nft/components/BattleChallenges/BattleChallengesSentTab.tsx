/*
 * Lists sent battles in two groups and lets pending ones be swiped open to share or delete them.
 * The mounted rows register themselves in a map by battle id, through which they are closed from
 * outside and moved for the hint. Deleting takes two steps: the swipe action stores the item and
 * presents the popup, and only the popup's second button calls onDelete. Gaining focus clears the
 * mark for updates of sent battles.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { I18nManager, StyleSheet, TouchableOpacity, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { locales } from 'platform/locales';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, rem } from 'src/shared/design';
import { useAppDispatch } from 'src/shared/store/hooks';
import { leftToRight } from 'src/shared/ui/leftToRight';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { nftEvent } from '../../events';
import { CardType } from '../../friends/cards';
import type { ChallengeCardItem } from '../../hooks/useBattlesLog';
import { nftGameActions } from '../../store/nftGameSlice';
import { ConfirmationPopup } from '../ConfirmationPopup';
import { BattleChallengesCard } from './BattleChallengesCard';
import { BattleChallengesSwipeActions } from './BattleChallengesSwipeActions';
import { BattleList } from './BattleList';

const messages = {
  popupTitle: {
    id: 'Nft.components.BattleChallenges.BattleChallengesSentTab.popupTitle',
    defaultMessage: 'Delete Battle',
  },
  popupSubtitle: {
    id: 'Nft.components.BattleChallenges.BattleChallengesSentTab.popupSubtitle',
    defaultMessage:
      'You are going to permanently delete this battle from your history. You cannot restore this',
  },
  popupCancel: {
    id: 'Nft.components.BattleChallenges.BattleChallengesSentTab.popupCancel',
    defaultMessage: 'Cancel',
  },
  popupDelete: {
    id: 'Nft.components.BattleChallenges.BattleChallengesSentTab.popupDelete',
    defaultMessage: 'Delete',
  },
};

/** How long the hint waits before it opens a row, and again before it closes it. */
const HINT_TIME = 1000;

interface Props {
  items: ChallengeCardItem[];
  onRefresh: () => Promise<unknown>;
  /** Nobody has shown the user yet what a swipe uncovers. */
  shouldSwipeFirstPendingBattle: boolean;
  /**
   * Called when the hint is scheduled, not when its animation has ended.
   */
  onFirstPendingBattleSwipeAnimationShown: () => void;
}

/** What the player has sent: first what is over, then what is still open. */
export function BattleChallengesSentTab({ items, onRefresh, ...hint }: Props) {
  const dispatch = useAppDispatch();
  // A ref and not state, since rows come and go without any need to render again.
  const rows = useRef(new Map<string, SwipeableMethods>());
  const popup = useRef<PopupHandle>(null);
  // The battle that the popup asks about. It stays set after the popup closes and is replaced by
  // the next request.
  const [asked, setAsked] = useState<ChallengeCardItem>();
  useFocusEffect(
    useCallback(() => void dispatch(nftGameActions.setHasSentBattlesUpdates(false)), [dispatch]),
  );

  const isOneOf =
    (...types: CardType[]) =>
    ({ type }: ChallengeCardItem) =>
      types.includes(type);
  // Two filters put the expired battles first and keep the order within each part: COMPLETED a,
  // EXPIRED b, SEE_RESULTS c becomes b, a, c.
  const over = [
    ...items.filter(isOneOf(CardType.EXPIRED)),
    ...items.filter(isOneOf(CardType.COMPLETED, CardType.SEE_RESULTS)),
  ];
  const open = items.filter(isOneOf(CardType.PENDING, CardType.DELETED));

  // Just a PENDING row has actions to uncover, so the hint passes over a DELETED one that comes
  // earlier.
  const first = open.find(isOneOf(CardType.PENDING))?.id;
  const { shouldSwipeFirstPendingBattle, onFirstPendingBattleSwipeAnimationShown } = hint;
  const showHint = useEffectEvent((id: string) => {
    // If the caller answers by dropping the flag, hintedId becomes undefined and the effect runs
    // again without a hint. The timers set below go on all the same, as the effect has no cleanup
    // that would stop them.
    onFirstPendingBattleSwipeAnimationShown();
    // The row is looked up when the timer fires, so one that has left the list by then is simply
    // not found. It opens after 1000 ms and closes after 2000 ms, both counted from now.
    setTimeout(() => rows.current.get(id)?.openRight(), HINT_TIME);
    setTimeout(() => rows.current.get(id)?.close(), 2 * HINT_TIME);
  });
  const hintedId = shouldSwipeFirstPendingBattle ? first : undefined;
  useEffect(() => {
    if (hintedId) showHint(hintedId);
  }, [hintedId]);

  // Called when a row is about to open, so that no second row stays open beside it.
  const closeOthers = (id: string) =>
    rows.current.forEach((row, other) => {
      if (other !== id) row.close();
    });

  // Builds a handler that records the event before it runs the action.
  const act = (event: string, action: () => void) => () => {
    analytics.trackEvent(event);
    action();
  };

  // In a browser the swiped row takes every page for one from left to right, and would look for its actions on that side.
  const isMistaken = locales.isRTL() && !I18nManager.isRTL;

  const renderRow = (item: ChallengeCardItem) => {
    const { id, type, onShare, onShowPendingBattle, onShowResults } = item;
    const isPending = type === CardType.PENDING;
    // Other types cannot be pressed: undefined disables the touch and drops the button role.
    const onPress = isPending
      ? onShowPendingBattle
      : type === CardType.SEE_RESULTS
        ? onShowResults
        : undefined;
    const closeRow = () => rows.current.get(id)?.close();
    return (
      <Swipeable
        key={id}
        ref={(row) => {
          if (!row) return;
          // React runs the returned function when the row unmounts or the ref function is
          // replaced, so the map holds mounted rows only and closeOthers never meets a stale one.
          rows.current.set(id, row);
          return () => void rows.current.delete(id);
        }}
        enabled={isPending}
        friction={2}
        overshootRight={false}
        onSwipeableWillOpen={() => closeOthers(id)}
        renderRightActions={
          isPending
            ? (progress) => (
                <BattleChallengesSwipeActions
                  progress={progress}
                  onShare={
                    onShare &&
                    act(nftEvent.NFT_BATTLE_BATTLELOG_RESHARE, () => {
                      // Closed first, so the row is not still open when the user comes back from
                      // sharing.
                      closeRow();
                      onShare();
                    })
                  }
                  onDelete={act(nftEvent.NFT_BATTLE_BATTLELOG_DELETE, () => {
                    closeRow();
                    // The popup is shared by all rows and learns from here which battle is meant;
                    // nothing is deleted yet.
                    setAsked(item);
                    popup.current?.present();
                  })}
                />
              )
            : undefined
        }
        containerStyle={[styles.row, isMistaken && leftToRight]}
      >
        <TouchableOpacity
          role={onPress && 'button'}
          activeOpacity={0.7}
          disabled={!onPress}
          onPress={onPress}
          style={[styles.card, isMistaken && styles.rightToLeft]}
        >
          <BattleChallengesCard item={item} />
        </TouchableOpacity>
      </Swipeable>
    );
  };

  // The line separates the groups and so needs rows on both sides of it.
  return (
    <>
      <BattleList isEmpty={items.length === 0} onRefresh={onRefresh}>
        {over.map(renderRow)}
        {over.length > 0 && open.length > 0 && <View style={styles.line} />}
        {open.map(renderRow)}
      </BattleList>
      <PopupPresenter
        ref={popup}
        component={ConfirmationPopup}
        tapBackgroundToClose
        forwardProps={{
          title: <FormattedMessage {...messages.popupTitle} />,
          subtitle: <FormattedMessage {...messages.popupSubtitle} />,
          buttonText: <FormattedMessage {...messages.popupCancel} />,
          secondaryButtonText: <FormattedMessage {...messages.popupDelete} />,
          // The main button cancels and the secondary one deletes. Texts and handlers must be
          // swapped together, or "Cancel" would delete the battle.
          onButtonPress: () => analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_CANCELDELETE),
          onSecondaryButtonPress: act(nftEvent.NFT_BATTLE_BATTLELOG_CONFIRMDELETE, () => asked?.onDelete()),
        }}
      />
    </>
  );
}

/**
 * On a mistaken page the container is laid out from left to right for the sake of the swipe, and
 * rightToLeft gives the card inside its reading direction back.
 */
const styles = StyleSheet.create({
  row: { borderRadius: rem(16), overflow: 'hidden' },
  // What lies behind the row must not shine through it.
  card: { borderRadius: rem(16), backgroundColor: Colors.darkPurple },
  rightToLeft: { direction: 'rtl' },
  line: { height: 1, marginVertical: rem(6), backgroundColor: Colors.white10 },
});
