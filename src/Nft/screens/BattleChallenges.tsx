/*
 * Shows the battles with friends in two tabs, sent and received, fed by useBattlesLog, or a
 * coming-soon page while friends' battles are disabled. Pressing an entry opens the screen that
 * fits its state, and the isAway ref remembers that such a screen may change the battle. That
 * screen either reports the end through onFinish, which clears the ref and hands the entry back to
 * the log, or it doesn't, and then both lists are refreshed when this screen gets focus again.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { BattleChallengesComingSoon } from '../components/BattleChallenges/BattleChallengesComingSoon';
import { BattleChallengesReceivedTab } from '../components/BattleChallenges/BattleChallengesReceivedTab';
import { BattleChallengesSentTab } from '../components/BattleChallenges/BattleChallengesSentTab';
import { MaterialTabs } from '../components/BattleChallenges/MaterialTabs';
import { PushingPages } from '../components/BattleChallenges/PushingPages';
import { nftEvent } from '../events';
import { useBattlesLog } from '../hooks/useBattlesLog';
import { BattleMode, ChallengeState } from '../store/enums';
import type { Challenge } from '../store/records';

const messages = {
  title: { id: 'Nft.screens.BattleChallenges.title', defaultMessage: 'Friends Battles Log' },
  sent: { id: 'Nft.screens.BattleChallenges.sent', defaultMessage: 'Sent' },
  received: { id: 'Nft.screens.BattleChallenges.received', defaultMessage: 'Received' },
};

/**
 * The values double as page indexes: SENT is 0 and RECEIVED is 1, so PushingPages must hold its
 * children in this same order.
 */
enum Tab {
  SENT,
  RECEIVED,
}

const tabs = [
  { index: Tab.SENT, text: messages.sent },
  { index: Tab.RECEIVED, text: messages.received },
];

/** The log of the battles with friends. */
export function BattleChallenges() {
  const { formatMessage } = useIntl();
  const { goBack, navigate } = useAppNavigation();
  const [tab, setTab] = useState(Tab.SENT);
  useDisableBackNavigation();

  /** A screen is open that may settle a battle. It says so, unless the user has left it before. */
  const isAway = useRef(false);
  // Call this in the same step as the navigation, since the flag is raised at once and not when
  // the returned callback runs. The callback lowers it before onFinish, so the return to this
  // screen doesn't reload what was just settled.
  const leave = (onFinish: () => void) => {
    isAway.current = true;
    return () => {
      isAway.current = false;
      onFinish();
    };
  };

  const openStake = ({ id }: Challenge) => {
    isAway.current = true;
    navigate('ChallengeStake', { challengeId: id });
  };

  const log = useBattlesLog({
    onShowBattleResults(challenge) {
      analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_SENT_SEERESULTS_CLICKED);
      // log is read inside a callback of its own declaration. That works because the arrow runs
      // after the hook has returned.
      const onFinish = leave(() => log.challenges.onBattleCompleted(challenge));
      navigate('BattleSummary', { battleId: challenge.id, mode: BattleMode.FRIENDS_CREATE, onFinish });
    },
    onShowInvitationResults(invitation) {
      analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_RECEIVEDANDQUIT_CLICKED);
      navigate('BattleSummary', {
        battleId: invitation.challenge_id,
        invitationId: invitation.id,
        mode: BattleMode.FRIENDS_ACCEPT,
        onFinish: leave(() => log.invitations.onInvitationCompleted(invitation)),
      });
    },
    onShowPendingBattle(challenge) {
      analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_SENT_PENDING_CLICKED);
      // A battle without a stake goes to ChallengeStake, the same place as onSetStake. Other
      // pending ones go to SendChallenge with the whole challenge.
      if (challenge.state === ChallengeState.awaiting_stake) return openStake(challenge);
      isAway.current = true;
      navigate('SendChallenge', { challenge });
    },
    onSetStake: openStake,
    onShowInvitation(invitation) {
      analytics.trackEvent(nftEvent.NFT_BATTLE_BATTLELOG_RECEIVED_BATTLE);
      const onFinish = leave(() => log.invitations.onInvitationCompleted(invitation));
      navigate('ChallengeAccept', { invitation, onFinish });
    },
  });
  const { areFriendsBattlesEnabled, challenges, invitations } = log;

  // Nothing happens at the first focus or after a reported finish, because the flag is down then.
  // Otherwise both lists are read again, whichever entry was opened.
  const reload = useEffectEvent(() => {
    if (!isAway.current) return;
    isAway.current = false;
    void challenges.onRefresh();
    void invitations.onRefresh();
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    // A summary goes back first, and says then that the battle is settled.
    const timer = setTimeout(() => reload());
    // Losing focus before the timer fires cancels the reload, and the flag stays up for the next
    // focus.
    return () => clearTimeout(timer);
  }, [isFocused]);

  const changeTab = (next: Tab) => {
    const { NFT_BATTLE_BATTLELOG_SENT_CLICKED, NFT_BATTLE_BATTLELOG_RECEIVED_CLICKED } = nftEvent;
    analytics.trackEvent(
      next === Tab.SENT ? NFT_BATTLE_BATTLELOG_SENT_CLICKED : NFT_BATTLE_BATTLELOG_RECEIVED_CLICKED,
    );
    setTab(next);
  };

  const renderLog = () => (
    <>
      <MaterialTabs tabs={tabs} selected={tab} onChange={changeTab} />
      <PushingPages index={tab}>
        <BattleChallengesSentTab
          items={challenges.items}
          onRefresh={challenges.onRefresh}
          shouldSwipeFirstPendingBattle={!log.firstPendingBattleSwipeAnimationShown}
          onFirstPendingBattleSwipeAnimationShown={log.onFirstPendingBattleSwipeAnimationShown}
        />
        <BattleChallengesReceivedTab items={invitations.items} onRefresh={invitations.onRefresh} />
      </PushingPages>
    </>
  );

  return (
    <>
      <NavigationBar
        title={formatMessage(messages.title)}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID="navigationBarTitle"
      />
      {areFriendsBattlesEnabled ? renderLog() : <BattleChallengesComingSoon />}
    </>
  );
}
