/*
 * Shows one prize draw as a scrolling page with a cover behind it and an action panel below it.
 * The user's standing in the draw is computed once at the top, and the resulting status is passed
 * down to choose the outcome block, the panel's button and the analytics parameters. The panel
 * reports presses before it acts on them, and gives way to a reload action when the standing is
 * uncertain. Opting in and growing more are left to the caller through callbacks.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import panelBackground from 'assets/images/rewards/default_background.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { detailedViewEvent, getOfferParams, winLoseEvent } from '../../events';
import { useRewardStanding } from '../../hooks/useRewardOfferStatus';
import { timeToPrizedraw } from '../../store/drawTime';
import { useRewardSecondaryAction, useRewardTermsTitle } from '../../flags';
import { RewardOfferStatus as Status, getWinStatusForAnalytics } from '../../store/offerStatus';
import type { RewardOffer } from '../../store/types';
import { analytics } from 'src/shared/analytics/analytics';
import {
  Button,
  ButtonColor,
  ButtonType,
  Colors,
  Icon,
  IconType,
  TextStyles,
  cfs,
  rem,
} from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { Reading } from 'src/shared/store/reading';
import { rewardsScreen } from 'src/shared/testIds';
import { ImageBackground } from 'src/shared/ui/FastImage/ImageBackground';
import { ProgressBar } from 'src/shared/ui/ProgressBar';
import { UnreadAction } from 'src/shared/ui/Unread';
import { LoseCard } from '../RewardResults/LoseCard';
import { COVER_HEIGHT, RewardCardCover } from '../Rewards/RewardCard/RewardCardCover';
import { RewardCardStatus } from '../Rewards/RewardCard/RewardCardStatus';
import { OptInAction, type OptInActionProps } from './OptInAction';
import { RewardEmail } from './RewardEmail';
import { RewardResults } from './RewardResults';
import { WinnerInfo } from './WinnerInfo';

/**
 * The countdown texts take their placeholders straight from the object timeToPrizedraw returns, so
 * days, hours and minutes must keep the names of its fields.
 */
const messages = {
  howItWorks: {
    id: 'Rewards.components.RewardDetails.RewardOffer.howItWorks',
    defaultMessage: 'How it works',
  },
  viewTerms: {
    id: 'Rewards.components.RewardDetails.RewardOffer.viewTerms',
    defaultMessage: 'View Terms and Conditions',
  },
  growMore: {
    id: 'Rewards.components.RewardDetails.RewardOffer.growMore',
    defaultMessage: 'Grow more ROZIV to get it',
  },
  toBeAnnounced: {
    id: 'Rewards.components.RewardDetails.RewardOffer.toBeAnnounced',
    defaultMessage: 'Winners to be announced',
  },
  results: {
    id: 'Rewards.components.RewardDetails.RewardOffer.results',
    defaultMessage: 'The results are in',
  },
  checkWinners: {
    id: 'Rewards.components.RewardDetails.RewardOffer.checkWinners',
    defaultMessage: 'Find out if you’ve won',
  },
  daysToEnter: {
    id: 'Rewards.components.RewardDetails.RewardOffer.daysToEnter',
    defaultMessage: '{days} days to enter',
  },
  hoursToEnter: {
    id: 'Rewards.components.RewardDetails.RewardOffer.hoursToEnter',
    defaultMessage: '{hours}h : {minutes}m to enter',
  },
};

interface Props {
  offer: RewardOffer;
  onGrowMore: () => void;
  onOptIn: () => void;
}

/**
 * What the parts of the page need in common. The status is passed along instead of being computed
 * again, so the parts can't disagree within one render.
 */
interface Subject {
  offer: RewardOffer;
  status: Status;
}

/** All about one prize draw, and what the user can do next. */
export function RewardOfferView({ offer, ...actions }: Props) {
  // isUnsure says that the status can't be relied on yet; reading is then what the panel offers to
  // the user in place of the action.
  const { status, isUnsure, reading, stakedRoziv, progress } = useRewardStanding(offer);
  const page = useAnimatedRef<Animated.ScrollView>();
  // Follows the scroll position through the animated ref, and is handed to the cover so that it
  // can respond to scrolling without rendering this page again.
  const offset = useScrollOffset(page);
  const { bottom } = useSafeAreaInsets();

  // Runs when the screen gains focus and again if the callback changes while focused. Without
  // useCallback every render would make a new callback and send another view event.
  useFocusEffect(
    useCallback(() => {
      // A change of status while the page is open counts as a new view, since the event carries
      // the status.
      analytics.trackEvent(detailedViewEvent.VIEW_VIEWED, getOfferParams(offer, status));
    }, [offer, status]),
  );

  // The cover is absolutely placed and comes first, so the list scrolls over it. The top padding
  // of COVER_HEIGHT makes the content start just below the cover. The panel comes after the list
  // in the normal flow, so it takes its own height and doesn't hide the end of the content.
  return (
    <>
      <RewardCardCover
        status={status}
        imageUrl={offer.image_url}
        prizedrawAt={offer.prizedraw?.prizedraw_at}
        caption={offer.caption_text}
        offset={offset}
        style={styles.cover}
      />
      <Animated.ScrollView
        ref={page}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: COVER_HEIGHT, paddingBottom: bottom }}
        testID={rewardsScreen.rewardVerticalScrollView}
      >
        <View style={styles.content} testID={rewardsScreen.rewardCardContent}>
          <View>
            <TextStyles.TitleL role="heading">{offer.title}</TextStyles.TitleL>
            <TextStyles.BodyM style={styles.text}>{offer.subtitle}</TextStyles.BodyM>
            {progress && <ProgressBar {...progress} />}
            <RewardCardStatus
              status={status}
              isUnsure={isUnsure}
              requiredRoziv={offer.required_roziv}
              stakedRoziv={stakedRoziv}
              hasProgress={Boolean(progress)}
            />
          </View>
          <TextStyles.BodyM
            style={[styles.text, styles.description]}
            testID={rewardsScreen.rewardDescription}
          >
            {offer.description}
          </TextStyles.BodyM>
          <Outcome offer={offer} status={status} />
          <View style={styles.box} testID={rewardsScreen.rewardRulesContainer}>
            <TextStyles.TitleS role="heading" testID={rewardsScreen.rewardRulesTitle}>
              <FormattedMessage {...messages.howItWorks} />
            </TextStyles.TitleS>
            <TextStyles.BodyM style={styles.text} testID={rewardsScreen.rewardRulesDescription}>
              {offer.how_it_works_text}
            </TextStyles.BodyM>
          </View>
          <Terms offer={offer} status={status} />
        </View>
      </Animated.ScrollView>
      <Panel offer={offer} status={status} unread={isUnsure ? reading : undefined} {...actions} />
    </>
  );
}

/** The user's result, or how they will hear of it. */
function Outcome({ offer, status }: Subject) {
  // The reward may be absent from the offer, so the email can be undefined in every branch below.
  const email = offer.reward?.email;
  // A winner without an email gets no block at all; the return keeps the "if you won" text from
  // showing to someone who has already won.
  if (status === Status.WINNER) return email ? <WinnerInfo email={email} /> : null;
  if (status === Status.LOSER) return <LoseCard offer={offer} isNeedImage={false} isSolidColor />;

  // Here the result is not known to the user as a win or a loss. The link to published results
  // appears for the two expired statuses, and the email box whenever there is an address, so an
  // expired draw may show both.
  return (
    <>
      {(status === Status.EXPIRED || status === Status.OPTED_IN_EXPIRED) && (
        <RewardResults offer={offer} status={status} />
      )}
      {!!email && <RewardEmail email={email} />}
    </>
  );
}

function Terms({ offer, status }: Subject) {
  // The hook has to stay above the early return, because React needs the same hooks in the same
  // order on every render.
  const title = useRewardTermsTitle(offer.id);
  const link = offer.how_it_works_link;
  // Without a link there is nothing to open, so the whole row is left out.
  if (!link) return null;

  // Given to openUrl as a callback instead of being called here, so openUrl decides when the click
  // is reported.
  const report = () =>
    analytics.trackEvent(detailedViewEvent.LINK_CLICKED, { link, ...getOfferParams(offer, status) });

  // A title from the flag replaces the default one. As ?? is used, the translated text appears
  // only when the flag gives null or undefined, not when it gives an empty string.
  return (
    <TouchableOpacity
      role="link"
      activeOpacity={0.7}
      onPress={() => void openUrl(link, report)}
      style={[styles.box, styles.terms]}
    >
      <TextStyles.CalloutL style={styles.termsTitle} testID={rewardsScreen.rewardTermsAndConditionsLink}>
        {title ?? <FormattedMessage {...messages.viewTerms} />}
      </TextStyles.CalloutL>
      <View style={mirrored}>
        <Icon type={IconType.CHEVERON_RIGHT} />
      </View>
    </TouchableOpacity>
  );
}

interface PanelProps extends Props, Subject {
  /** The jars, if what was read of them doesn't settle whether the user may enter. */
  unread?: Reading;
}

/**
 * Picks the button by status and draws nothing for statuses that have no action. The countdown,
 * the results header and the secondary button are extras around that button, so they vanish
 * together with it.
 */
function Panel({ offer, status, unread, onGrowMore, onOptIn }: PanelProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const secondary = useRewardSecondaryAction(offer.id);
  // The two statuses in which the user can still do something to enter; the countdown is limited
  // to them.
  const isOpen = status === Status.IN_PROGRESS || status === Status.AVAILABLE;
  // The hook must stay on the left of &&. Behind isOpen it would be skipped for some statuses, and
  // the order of hooks would change between renders.
  const timeLeft = useRewardsImprovedFlow() && isOpen ? timeToPrizedraw(offer) : undefined;

  // Wraps an action in a press handler that reports first. The name goes into the event as
  // button_action, for example "opt_in" for an available offer.
  const tracked = (button_action: string, act: () => void) => () => {
    analytics.trackEvent(detailedViewEvent.BUTTON_CLICKED, {
      button_action,
      ...getOfferParams(offer, status),
    });
    // Acting comes last, so the event is already sent when the action leads away from this screen.
    act();
  };

  // Has an event of its own, with the win status in place of the offer's parameters, and so isn't
  // wrapped in tracked.
  const openResults = () => {
    analytics.trackEvent(winLoseEvent.FIND_CLICKED, { result: getWinStatusForAnalytics(offer) });
    // Passes the offer itself, as the results route takes the object and not an id.
    navigate('RewardResults', { offer });
  };

  const openSecondary = () => {
    // This function is created even when there is no secondary action, hence the optional access.
    // Keeping the url in a constant also lets the callback below use it as a defined value.
    const url = secondary?.url;
    // A secondary action may come without a url; its button is still drawn, but a press then does
    // nothing.
    if (url)
      void openUrl(url, () =>
        analytics.trackEvent(detailedViewEvent.SECONDARY_CLICKED, { offerId: offer.id, url }),
      );
  };

  // One entry for each status that has a button. Two titles come from the offer's action_text, the
  // others are translated here. A new status needs an entry to get a panel, and one that only
  // informs should be disabled, like OPTED_IN.
  const actions: Partial<Record<Status, OptInActionProps>> = {
    [Status.IN_PROGRESS]: {
      title: formatMessage(messages.growMore),
      onPress: tracked('grow_more', onGrowMore),
    },
    [Status.AVAILABLE]: { title: offer.action_text, onPress: tracked('opt_in', onOptIn) },
    [Status.OPTED_IN]: { title: formatMessage(messages.toBeAnnounced), disabled: true },
    [Status.CAN_CHECK_WINNERS]: { title: formatMessage(messages.checkWinners), onPress: openResults },
    [Status.COMING_SOON]: { title: offer.action_text, disabled: true },
  };
  const action = actions[status];
  // Finished statuses such as WINNER, LOSER and EXPIRED end here, and the page is then shown
  // without a panel. All hooks have already run by this point, so returning early is allowed.
  if (!action) return null;

  // From 3 days on, the countdown speaks of days: { days: 3 } gives "3 days to enter". Below that
  // it switches to hours and minutes. When unread is set, the reload action takes the place of the
  // main button, so nobody enters on an uncertain status; the secondary button stays.
  return (
    <ImageBackground
      source={panelBackground}
      resizeMode="cover"
      style={[styles.panel, { paddingBottom: rem(16) + bottom }]}
    >
      {status === Status.CAN_CHECK_WINNERS && (
        <TextStyles.CalloutL style={styles.header}>
          <FormattedMessage {...messages.results} />
        </TextStyles.CalloutL>
      )}
      {timeLeft && (
        <TextStyles.BodyS style={styles.countdown}>
          <FormattedMessage
            {...(timeLeft.days >= 3 ? messages.daysToEnter : messages.hoursToEnter)}
            values={timeLeft}
          />
        </TextStyles.BodyS>
      )}
      {unread ? <UnreadAction reading={unread} /> : <OptInAction {...action} />}
      {secondary && (
        <Button
          type={ButtonType.SECONDARY}
          color={ButtonColor.SEMIWHITE}
          onPress={openSecondary}
          style={styles.secondary}
        >
          {secondary.text}
        </Button>
      )}
    </ImageBackground>
  );
}

/**
 * The cover's absolute position goes with the list's COVER_HEIGHT padding; one without the other
 * would leave a gap or an overlap. Hidden overflow makes the rounded corners of the panel and the
 * countdown cut their backgrounds.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, width: '100%' },
  content: { gap: rem(12), margin: rem(16) },
  text: { marginTop: rem(4), color: Colors.white80 },
  description: { marginTop: rem(12), marginBottom: rem(12) },
  box: { padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  termsTitle: { flex: 1 },
  panel: {
    padding: rem(16),
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    overflow: 'hidden',
  },
  header: { marginBottom: rem(12), textAlign: 'center' },
  countdown: {
    ...TextStyles.MonoRegularFont,
    alignSelf: 'center',
    marginBottom: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(4),
    borderRadius: rem(20),
    overflow: 'hidden',
    lineHeight: cfs(22),
    backgroundColor: Colors.darkPurple60,
  },
  secondary: { marginTop: rem(8) },
});
