/*
 * Leads the user through four steps about battles with friends, the first three fixed and the last
 * built on render, because its button depends on whether a battle player came with the route. Each
 * step reports its own event when passed. Finishing records that the onboarding was shown, then
 * opens the game or goes back; leaving through the back action records nothing.
 */
import visual1 from 'assets/images/hero/friends_play.webp';
import visual2 from 'assets/images/hero/friends_wager.webp';
import visual3 from 'assets/images/hero/friends_send.webp';
import visual4 from 'assets/images/hero/friends_win.webp';
import { analytics } from 'src/shared/analytics/analytics';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import {
  StepByStepOnboarding,
  type OnboardingStep,
} from '../components/StepByStepOnboarding/StepByStepOnboarding';
import { nftEvent } from '../events';
import { nftGameActions } from '../store/nftGameSlice';

const messages = {
  heading: { id: 'Nft.screens.FriendsBattleOnboarding.heading', defaultMessage: 'How does it work' },
};

/**
 * The bold tags here and in the next groups are rich text: react-intl needs a renderer for them
 * wherever the description is formatted.
 */
const playMessages = {
  heading: { id: 'Nft.screens.FriendsBattleOnboarding.playMessages.heading', defaultMessage: 'Play' },
  desc: {
    id: 'Nft.screens.FriendsBattleOnboarding.playMessages.desc',
    defaultMessage: 'You can play until you are <bold>happy & confident with your score</bold>',
  },
  button: { id: 'Nft.screens.FriendsBattleOnboarding.playMessages.button', defaultMessage: 'Next' },
};

const wagerMessages = {
  heading: {
    id: 'Nft.screens.FriendsBattleOnboarding.wagerMessages.heading',
    defaultMessage: 'Battle Wager',
  },
  desc: {
    id: 'Nft.screens.FriendsBattleOnboarding.wagerMessages.desc',
    defaultMessage: 'Once you have your score, <bold>decide your wager</bold>',
  },
  button: { id: 'Nft.screens.FriendsBattleOnboarding.wagerMessages.button', defaultMessage: 'Next' },
};

const friendsMessages = {
  heading: {
    id: 'Nft.screens.FriendsBattleOnboarding.friendsMessages.heading',
    defaultMessage: 'Battle Friends',
  },
  desc: {
    id: 'Nft.screens.FriendsBattleOnboarding.friendsMessages.desc',
    defaultMessage: 'Send the Battle to your friends. <bold>They must play within 24 hours</bold>.',
  },
  button: { id: 'Nft.screens.FriendsBattleOnboarding.friendsMessages.button', defaultMessage: 'Next' },
};

/**
 * The only group with two button labels: Start when a battle follows, Close when the onboarding
 * was opened on its own.
 */
const winMessages = {
  heading: { id: 'Nft.screens.FriendsBattleOnboarding.winMessages.heading', defaultMessage: 'Win!' },
  desc: {
    id: 'Nft.screens.FriendsBattleOnboarding.winMessages.desc',
    defaultMessage: 'The battler with the highest score wins',
  },
  button: { id: 'Nft.screens.FriendsBattleOnboarding.winMessages.button', defaultMessage: 'Close' },
  buttonStart: {
    id: 'Nft.screens.FriendsBattleOnboarding.winMessages.buttonStart',
    defaultMessage: 'Start',
  },
};

/**
 * Returns a handler and sends nothing yet, so it can be called while the steps are being built at
 * module load; the event goes out when the handler runs. The key type turns a misspelt event name
 * into a type error.
 */
const report = (key: keyof typeof nftEvent) => () => analytics.trackEvent(nftEvent[key]);

/**
 * The order here is the order handed to the onboarding, with the win step appended after it. The
 * array is shared by every mount, so nothing that depends on the route belongs in it; the screen
 * spreads it into a new array and leaves this one unchanged.
 */
const steps: OnboardingStep[] = [
  {
    heading: playMessages.heading,
    description: playMessages.desc,
    button: playMessages.button,
    visualSource: visual1,
    onNext: report('NFT_FRIENDS_BATTLE_ONBOARDING_PLAY_NEXT_CLICKED'),
  },
  {
    heading: wagerMessages.heading,
    description: wagerMessages.desc,
    button: wagerMessages.button,
    visualSource: visual2,
    onNext: report('NFT_FRIENDS_BATTLE_ONBOARDING_WAGER_NEXT_CLICKED'),
  },
  {
    heading: friendsMessages.heading,
    description: friendsMessages.desc,
    button: friendsMessages.button,
    visualSource: visual3,
    onNext: report('NFT_FRIENDS_BATTLE_ONBOARDING_CHALLENGE_NEXT_CLICKED'),
  },
];

/** Explains friends battles, and then starts the first one, if the user was on the way to it. */
export function FriendsBattleOnboarding({ route }: ScreenProps<'FriendsBattleOnboarding'>) {
  // Both the params and the player may be missing. This one value decides the last button's label
  // and where finish leads, which keeps the two in agreement.
  const battlePlayer = route.params?.battlePlayer;
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  useDisableBackNavigation();

  // Runs only as onFinish. The back action is a bare goBack, so a user who leaves early isn't
  // marked as having seen the onboarding.
  const finish = () => {
    dispatch(nftGameActions.setFriendsBattleOnboardingShown());
    // With a player, replace drops the onboarding from the stack, so going back from the game
    // doesn't land on it again. Without one, the user returns to the screen they came from.
    if (battlePlayer) replace('NftGameplay', { battlePlayer });
    else goBack();
  };
  // The same event is sent for both labels, so a press on Close is also counted as
  // WIN_START_CLICKED.
  const win: OnboardingStep = {
    heading: winMessages.heading,
    description: winMessages.desc,
    button: battlePlayer ? winMessages.buttonStart : winMessages.button,
    visualSource: visual4,
    onNext: report('NFT_FRIENDS_BATTLE_ONBOARDING_WIN_START_CLICKED'),
  };

  return (
    <StepByStepOnboarding
      heading={messages.heading}
      steps={[...steps, win]}
      onBack={goBack}
      onFinish={finish}
    />
  );
}
