/*
 * Lets the user read a poll's proposal, choose an option and vote on it, by a relayed transaction
 * or by a direct transfer. Both ways report through the same run callbacks into the voting state,
 * which then decides what may be pressed, which sheet shows and when the screen may give way to
 * the results. The order is proposal first, then choice, then payment. Once the results are due
 * and no payment runs, VoteResults replaces this screen.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analytics } from 'src/shared/analytics/analytics';
import { votingEvent } from 'src/shared/analytics/votingEvents';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { useAppSelector } from 'src/shared/store/hooks';
import { Accessory } from 'src/shared/ui/Accessory';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { AnsweredUsers } from '../../components/shared/AnsweredUsers';
import { AwaitedPoll } from '../../components/Vote/Awaited';
import { DoubtfulVote } from '../../components/Vote/DoubtfulVote';
import { Proposal } from '../../components/Vote/Proposal';
import { Voting } from '../../components/Vote/Voting';
import { DaoVotingBottomSheetState as State } from '../../components/DaoVotingBottomSheet/state';
import { Choice as ListedChoice } from '../../components/Vote3/Choice';
import { Action } from '../../components/Vote4/Action';
import { Choice } from '../../components/Vote4/Choice';
import { Learn } from '../../components/Vote4/Learn';
import { useEnd } from '../../hooks/polls/useEnd';
import { usePollById } from '../../hooks/polls/usePollById';
import { useVoteByTransfer } from '../../hooks/polls/useVoteByTransfer';
import { usePollsVotingMetaTxn } from '../../hooks/usePollsVotingMetaTxn';
import { getIsVoteProposalRead } from '../../store/polls/daoSelectors';
import { daoActions } from '../../store/polls/daoSlice';
import type { PollOption, PollRecord } from '../../store/polls/records';
import { isVerticalPoll } from '../../store/polls/isVerticalPoll';
import { getIsVoteInDoubt } from '../../store/polls/votePayment';
import { useAppDispatch } from 'src/shared/store/hooks';
import { PollBackground } from './PollBackground';

const messages = {
  title: { id: 'Dashboard.screens.Vote.Vote.title', defaultMessage: 'Cast your vote' },
};

export function Vote({ route }: ScreenProps<'Vote'>) {
  const { pollId } = route.params;
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  // A flag that changes during a payment must not bring up the other kind's swipe.
  const [isRelayed] = useState(useMetaTransactions().pollsVote);
  const { poll, answeredUsers, showResults } = usePollById(pollId);
  // The route's id serves until the poll is there. Anything but true counts as unread, and an
  // unread proposal covers the screen.
  const isProposalRead = useAppSelector(getIsVoteProposalRead(poll?.id ?? pollId)) === true;
  const isInDoubt = useAppSelector(getIsVoteInDoubt(poll?.id ?? pollId));
  const [option, setOption] = useState<PollOption>();
  const [voting, setVoting] = useState<State>();
  // True from onStart to onEnd. Meanwhile the choice is frozen, the proposal stays closed and the
  // move to the results waits.
  const isVoting = voting === State.LOADING;
  useEnd(poll);

  // The money may be on its way to the poll that has just ended.
  const isOver = showResults && !isVoting;
  // If the poll ends during a payment, showResults turns true while isOver stays false. When onEnd
  // then sets SUCCESS, ERROR or undefined, isOver turns true and this effect replaces the screen.
  useEffect(() => {
    if (isOver) replace('VoteResults', { pollId });
  }, [isOver, pollId, replace]);

  const run = {
    onStart: () => setVoting(State.LOADING),
    // An unknown end clears the state, so neither a success nor an error sheet claims an outcome.
    // Any end other than 'done' and 'unknown' counts as an error.
    onEnd: (end: string) =>
      setVoting(end === 'done' ? State.SUCCESS : end === 'unknown' ? undefined : State.ERROR),
  };
  // Hooks must run on each render, so both ways of voting are set up here, and isRelayed only
  // picks which one is shown.
  const { regenerateId, render } = usePollsVotingMetaTxn({ poll, option, ...run });
  const { swipeKey, vote } = useVoteByTransfer(run);

  // The mark is stored by poll id, not in this component. Closing the proposal sets it, and the
  // Learn button clears it to bring the proposal back.
  const markProposal = (isRead: boolean) => {
    if (poll) dispatch(daoActions.setIsProposalRead({ pollId: poll.id, isRead }));
  };
  const choose = (chosen: PollOption) => {
    // Changing the option during a payment would mark another answer than the one being paid for.
    if (isVoting) return;
    // Each accepted press asks for a new id, also a press on the option that is already chosen.
    regenerateId();
    setOption(chosen);
  };
  const swipe = () => {
    // Action is shown before an option is chosen, so a swipe can come without one and then does
    // nothing.
    if (!poll || !option) return;
    // Tracked before the vote starts, so the event counts swipes and not successful votes.
    analytics.trackEvent(votingEvent.SWIPE_TO_VOTE, { vote: option.value, pollId: poll.id });
    vote(poll, option);
  };

  // The order of the checks matters: first whether there is still something to vote on, then doubt
  // about an earlier vote, and only then the two ways to pay.
  const renderAction = () => {
    // What was just paid stays until the results cover it.
    if (!poll || (isOver && voting !== State.SUCCESS)) return null;
    // A vote in doubt takes the place of both payment controls. During a payment this is skipped,
    // so that the control in use stays mounted.
    if (isInDoubt && !isVoting) return <DoubtfulVote poll={poll} />;
    // Without an option this yields undefined, which renders nothing: the relayed control appears
    // with the first choice.
    if (isRelayed) return option && <Accessory.View>{render()}</Accessory.View>;
    // A changed swipeKey makes React mount a new Action, which drops the old one's local state,
    // such as that of a finished swipe.
    return (
      <Action
        key={swipeKey}
        poll={poll}
        answeredUsers={answeredUsers}
        answer={option?.value}
        onSwipe={swipe}
      />
    );
  };

  // A direct transfer shows the sheet for each defined state, a relayed vote only for an error.
  // LOADING, for example, opens it for a transfer but not for a relayed vote.
  const isSheetDue = voting !== undefined && (!isRelayed || voting === State.ERROR);
  // The action needs a read proposal or a running payment, while the proposal needs neither, so
  // the two don't show together. The proposal also stays away once the poll is over, as the
  // results are about to take over.
  return (
    <View style={styles.screen}>
      <PollBackground />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      {poll ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {!!poll.title && (
            <TextStyles.TitleM role="heading" style={styles.title}>
              {poll.title}
            </TextStyles.TitleM>
          )}
          <Options poll={poll} chosen={option} onSelect={choose} />
          <Information {...poll} />
          <AnsweredUsers poll={poll} users={answeredUsers} />
          <Learn light onPress={() => isVoting || markProposal(false)} />
        </ScrollView>
      ) : (
        <AwaitedPoll pollId={pollId} />
      )}
      {(isProposalRead || isVoting) && renderAction()}
      {poll && !isProposalRead && !isVoting && !isOver && (
        <Proposal poll={poll} onClose={() => markProposal(true)} />
      )}
      {poll && isSheetDue && <Voting poll={poll} votingState={voting} />}
    </View>
  );
}

interface OptionsProps {
  poll: PollRecord;
  /**
   * Undefined until the first choice, which the vertical list also gets to know as
   * nothingSelected.
   */
  chosen?: PollOption;
  onSelect: (option: PollOption) => void;
}

/**
 * Draws the options as a list or as a side-by-side pair, depending on the poll. Selection compares
 * values, not objects, so it survives a refresh that brings new option objects with the same
 * values.
 */
const Options = ({ poll, chosen, onSelect }: OptionsProps) =>
  isVerticalPoll(poll) ? (
    <View role="radiogroup" style={styles.list}>
      {poll.options.map((option) => (
        <ListedChoice
          key={option.id}
          option={option}
          selected={option.value === chosen?.value}
          nothingSelected={!chosen}
          onSelect={onSelect}
        />
      ))}
    </View>
  ) : (
    <View role="radiogroup" style={styles.pair}>
      {poll.options.map((option, index) => (
        <Choice
          key={option.id}
          option={option}
          isFirst={index === 0}
          selected={option.value === chosen?.value}
          onSelect={onSelect}
        />
      ))}
    </View>
  );

/**
 * Yields false, and so no empty box, when both texts are missing or empty. The double negation
 * keeps an empty string from being rendered outside a text element, which React Native doesn't
 * allow.
 */
const Information = ({ caption, description }: PollRecord) =>
  (!!caption || !!description) && (
    <View style={styles.box}>
      {!!caption && <TextStyles.BodyM>{caption}</TextStyles.BodyM>}
      {!!description && <TextStyles.BodyS style={styles.dim}>{description}</TextStyles.BodyS>}
    </View>
  );

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: rem(16), padding: rem(16), paddingBottom: rem(32) },
  title: { textAlign: 'center', marginBottom: rem(8) },
  list: { gap: rem(8) },
  pair: { flexDirection: 'row', gap: rem(2) },
  box: { gap: rem(4), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  dim: { color: Colors.white60 },
});
