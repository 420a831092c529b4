/*
 * Ends the creation or refill of a jar with a success page. The presence of a jar index in the
 * route decides between the two, and with it the texts, the toast and whether a promotion may
 * appear. Size, product and profit come from the same hooks that the terms screen uses, so the
 * figures are worked out again here and not passed along. Going back is disabled, and the handlers
 * here leave by resetting tabs or navigating, with the target picked from feature flags.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import coinCheck from 'assets/images/grow/coin_check.webp';
import light from 'assets/images/grow/jar_success_light.webp';
import { feedbackActions } from 'src/Feedback/store/feedbackSlice';
import { useRewardsFeature } from 'src/Rewards/flags';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Button, ButtonBorderRadius, ButtonColor, ButtonType, rem, TextStyles } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useRewardsHub, useRewardsV2 } from 'src/shared/store/config/sharedFlags';
import { useAppDispatch } from 'src/shared/store/hooks';
import { jarCreation } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NotificationRequest } from 'src/shared/ui/NotificationRequest/NotificationRequest';
import { Background } from '../components/JarSuccess/Background';
import { JarUpsell } from '../components/JarSuccess/JarUpsell';
import { RewardPromo } from '../components/JarSuccess/RewardPromo';
import { JarProfit } from '../components/shared/JarProfit';
import { looks } from '../components/shared/looks';
import { useDeFiJarsConfig } from '../hooks/useDeFiJarsConfig';
import { useJarCreationUpsell } from '../hooks/useJarCreationUpsell';
import { useJarDataForCreation } from '../hooks/useJarDataForCreation';
import { useJarEndings } from '../hooks/useJarEndings';
import { useDeFiProductProfit } from '../hooks/useProfit';
import { useResetTabs } from '../hooks/useResetTabs';

/**
 * Exported because JarsRegrow shows the same refill toast: a change to toastRestaked or toastBody,
 * or to the amount placeholder, reaches that screen too.
 */
export const messages = {
  created: { id: 'Grow.screens.JarSuccess.messages.created', defaultMessage: 'Jar created' },
  restaked: { id: 'Grow.screens.JarSuccess.messages.restaked', defaultMessage: 'Jar refilled' },
  heading: {
    id: 'Grow.screens.JarSuccess.messages.heading',
    defaultMessage: 'Jar will be visible within a few minutes',
  },
  toastCreated: { id: 'Grow.screens.JarSuccess.messages.toastCreated', defaultMessage: 'Jar created' },
  toastRestaked: { id: 'Grow.screens.JarSuccess.messages.toastRestaked', defaultMessage: 'Jar refilled' },
  toastBody: {
    id: 'Grow.screens.JarSuccess.messages.toastBody',
    defaultMessage: 'You will earn {roziv}{amount}',
  },
  action: { id: 'Grow.screens.JarSuccess.messages.action', defaultMessage: 'Back to Jars' },
};

/**
 * Handed whole to NotificationRequest, so the keys heading, caption, action and thanks have to
 * stay as they are.
 */
const notificationMessages = {
  heading: { id: 'Grow.screens.JarSuccess.notificationMessages.heading', defaultMessage: 'Notify me' },
  caption: {
    id: 'Grow.screens.JarSuccess.notificationMessages.caption',
    defaultMessage: 'We’ll remind you periodically to claim your earnings',
  },
  action: { id: 'Grow.screens.JarSuccess.notificationMessages.action', defaultMessage: 'Turn on' },
  thanks: {
    id: 'Grow.screens.JarSuccess.notificationMessages.thanks',
    defaultMessage: 'Thanks! We’ll send you some reminders to claim your earnings.',
  },
};

export function JarSuccess({ route }: ScreenProps<'JarSuccess'>) {
  // Params may be absent altogether, which counts as a new jar without rewards.
  const { jarIndex, rewardsNumber } = route.params ?? {};
  // Compared with undefined and not tested for truth, because index 0 is a valid jar: jarIndex 0
  // gives a refill, no index gives a new jar.
  const isRefill = jarIndex !== undefined;
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const resetTabs = useResetTabs();
  const { showSuccess } = useJarEndings();
  const { isGrowV2 } = useDeFiJarsConfig();
  const hasRewards = useRewardsFeature().isEnabled;
  const isRewardsV2 = useRewardsV2();
  const hasHub = useRewardsHub();

  // The fee is passed as 0 here, as nothing is left to pay on this page. For a new jar jarIndex is
  // undefined.
  const { size, product } = useJarDataForCreation(0, jarIndex);
  // The first two arguments are left open and only the jar index is given, just as on the terms
  // screen, so both pages ask for the profit in the same way.
  const profit = useDeFiProductProfit(undefined, undefined, jarIndex);
  // Stays undefined while the product is unknown; the upsell hook and the analytics event then get
  // no id.
  const id = product?.product_id;
  const upsell = useJarCreationUpsell(id);

  // The payment is done, so a step back would lead to a confirmation that no longer applies.
  useDisableBackNavigation();
  // The inner function is the cleanup of the focus effect, so createdJar is dispatched when the
  // screen loses focus or unmounts, not when it opens. useCallback keeps the effect stable: with a
  // new function on each render the cleanup would run, and dispatch, after every rerender.
  useFocusEffect(useCallback(() => () => void dispatch(feedbackActions.createdJar()), [dispatch]));

  // Raises the toast first and then leaves. The order of the branches matters: the rewards hub
  // wins over the V2 flag, and the tab reset to the Grow screen is the fallback for neither. With
  // both hasHub and isGrowV2 on, the user lands in the hub.
  const handleClose = () => {
    showSuccess(
      isRefill ? messages.toastRestaked : messages.toastCreated,
      formatMessage(messages.toastBody, { amount: profit }),
    );
    if (hasHub) resetTabs('RewardsHubTab');
    else if (isGrowV2) navigate('Grow');
    else resetTabs('GrowTab', { screen: 'Grow' });
  };
  // Follows the same precedence as handleClose, with the hub first, but falls back to the rewards
  // tabs. The V2 tab needs nested params, since its Rewards page sits inside another navigator.
  const handleRewards = () => {
    analytics.trackEvent(event.REWARDS_PROMO_CLICKED, { screen: 'success', id });
    if (hasHub) resetTabs('RewardsHubTab');
    else if (isRewardsV2) resetTabs('RewardsV2Tab', { screen: 'RewardsV2', params: { screen: 'Rewards' } });
    else resetTabs('RewardsTab');
  };

  // At most one promotion is shown. A refill gets none; a new jar gets the upsell if that has a
  // URL, and the reward promo only when there is no upsell.
  const renderPromotion = () => {
    if (isRefill) return null;
    if (upsell.url) return <JarUpsell productId={id} />;
    // The ternary turns a missing or zero rewardsNumber into null. A bare chain of && would hand
    // the 0 to React Native, which must not render a number outside a text element.
    return hasRewards && rewardsNumber ? (
      <RewardPromo rewardsNumber={rewardsNumber} onPress={handleRewards} />
    ) : null;
  };

  return (
    <View style={[looks.fill, { paddingBottom: bottom + rem(16) }]}>
      <Background />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: top + rem(16) }]}
        testID={jarCreation.successScroll}
      >
        <View style={styles.stage}>
          <FastImage source={light} aria-hidden style={styles.light} />
          <FastImage source={coinCheck} aria-hidden style={styles.coin} testID={jarCreation.checkCoin} />
        </View>
        <View style={styles.texts}>
          <TextStyles.TitleL role="heading" style={looks.centred} testID={jarCreation.successTitle}>
            <FormattedMessage {...(isRefill ? messages.restaked : messages.created)} />
          </TextStyles.TitleL>
          <TextStyles.BodyM style={looks.centred} testID={jarCreation.successHeading}>
            <FormattedMessage {...messages.heading} />
          </TextStyles.BodyM>
        </View>
        {product && <JarProfit product={product} principal={size} profit={profit} />}
        {renderPromotion()}
        <NotificationRequest messages={notificationMessages} />
      </ScrollView>
      <Button
        color={ButtonColor.WHITE}
        type={ButtonType.SECONDARY}
        borderRadius={ButtonBorderRadius.ROUNDED_12}
        onPress={handleClose}
        style={styles.button}
        testID={jarCreation.action}
      >
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  );
}

/**
 * Side of the square light image. It is a constant of its own because the centring margins below
 * are derived from it.
 */
const LIGHT = rem(640);

/**
 * The light is centred by hand: its top left corner goes to the middle of the stage and is then
 * pulled back by half its size, so a side of 640 means margins of -320. Being absolute, it adds
 * nothing to the height of the stage and can reach far beyond it. The coin comes later in the tree
 * and so is drawn on top.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(12), padding: rem(16) },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: rem(132) },
  light: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: LIGHT,
    height: LIGHT,
    marginTop: -LIGHT / 2,
    marginLeft: -LIGHT / 2,
  },
  coin: { width: rem(140), height: rem(140), transform: [{ rotate: '-12deg' }] },
  texts: { gap: rem(4), marginBottom: rem(8) },
  button: { marginTop: rem(8), marginHorizontal: rem(16) },
});
