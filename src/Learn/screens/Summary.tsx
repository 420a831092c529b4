import type { ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { LinearGradient } from 'platform/gradient';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, ButtonColor, ButtonType, rem } from 'src/shared/design';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general } from 'src/shared/testIds';
import { DarkBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { SummaryView as FirstSummaryView } from '../components/Summary/SummaryView';
import { MetaPromoView } from '../components/SummaryV2/MetaPromoView';
import { MetaSummaryView } from '../components/SummaryV2/MetaSummaryView';
import { Steps } from '../components/SummaryV2/Steps';
import { SummaryView } from '../components/SummaryV2/SummaryView';
import { getLessonParams, summaryEvent } from '../events';
import { useLessonSummary } from '../hooks/useLessonSummary';
import { MetaStep, useLessonSummaryMetaSteps } from '../hooks/useLessonSummaryMetaSteps';
import { useLessonSummaryShowBackToEarnButton } from '../hooks/useLessonSummaryShowBackToEarnButton';
import { useOpenHub } from '../hooks/useOpenHub';
import { useSummaryToast } from '../hooks/useSummaryToast';
import type { Lesson } from '../store/records';

const messages = {
  oldTitle: { id: 'Learn.screens.Summary.oldTitle', defaultMessage: 'Quiz passed successfully' },
  newTitle: { id: 'Learn.screens.Summary.newTitle', defaultMessage: 'Summary' },
  backToEarn: { id: 'Learn.screens.Summary.backToEarn', defaultMessage: 'Back to Earn' },
  toastEarnedTitle: {
    id: 'Learn.screens.Summary.toastEarnedTitle',
    defaultMessage: '{amount, number, ::.##} {currency} claimed!',
  },
  toastEarnedSubtitle: {
    id: 'Learn.screens.Summary.toastEarnedSubtitle',
    defaultMessage: 'You will receive the amount shortly',
  },
};

/** The end of a lesson: what it has earned, and what comes next. */
export function Summary({ route: { params } }: ScreenProps<'Summary'>) {
  const { goBack } = useAppNavigation();
  const summary = useLessonSummary(params.id, goBack);
  const { lesson, isLoading, isNewDesignEnabled } = summary;
  if (!lesson || isLoading) {
    return (
      <Frame isNewDesign={isNewDesignEnabled}>
        <Loading style={styles.loading} />
      </Frame>
    );
  }
  return isNewDesignEnabled ? (
    <SecondDesign {...summary} lesson={lesson} />
  ) : (
    <Frame isNewDesign={false}>
      <Page>
        <FirstSummaryView lesson={lesson} questId={summary.questId} />
      </Page>
    </Frame>
  );
}

type LoadedSummary = ReturnType<typeof useLessonSummary> & { lesson: Lesson };

function SecondDesign({ lesson, questId, rewardAmount, rewardCurrency, ...reward }: LoadedSummary) {
  const openHub = useOpenHub();
  const { formatMessage } = useIntl();
  const toast = useSummaryToast();
  const { metaStep, onTokenRewardClaim } = useLessonSummaryMetaSteps(lesson);
  const hasSteps = !reward.isRoziv && !reward.isRewardCanceled;
  const isClaiming = hasSteps && metaStep === MetaStep.CLAIM;
  const isBackShown = useLessonSummaryShowBackToEarnButton(!isClaiming);

  useMount(() => toast.hide);

  const celebrate = () => {
    onTokenRewardClaim();
    toast.show({
      title: formatMessage(messages.toastEarnedTitle, {
        amount: Number(rewardAmount),
        currency: rewardCurrency,
      }),
      subtitle: formatMessage(messages.toastEarnedSubtitle),
      showClose: true,
      action: toast.hide,
    });
  };

  const goBackToEarn = () => {
    analytics.trackEvent(summaryEvent.BACK_TO_EARN_CLICKED, getLessonParams(lesson));
    openHub();
  };

  return (
    <Frame
      isNewDesign
      isClosedByButton={isBackShown}
      steps={hasSteps && <Steps steps={2} currentStepIndex={metaStep} />}
    >
      <Page isBehindBar>
        {isClaiming ? (
          <MetaSummaryView lesson={lesson} onClaim={celebrate} />
        ) : hasSteps ? (
          <MetaPromoView lesson={lesson} />
        ) : (
          <SummaryView lesson={lesson} questId={questId} />
        )}
        {isBackShown && (
          <Animated.View entering={FadeInDown} style={styles.back}>
            <Button type={ButtonType.SECONDARY} color={ButtonColor.SEMIWHITE} onPress={goBackToEarn}>
              <FormattedMessage {...messages.backToEarn} />
            </Button>
          </Animated.View>
        )}
      </Page>
    </Frame>
  );
}

interface FrameProps {
  isNewDesign: boolean;
  /** A button of the page leads out. */
  isClosedByButton?: boolean;
  steps?: ReactNode;
  children: ReactNode;
}

function Frame({ isNewDesign, isClosedByButton = false, steps, children }: FrameProps) {
  const openHub = useOpenHub();
  const bar = (
    <NavigationBar
      title={<FormattedMessage {...(isNewDesign ? messages.newTitle : messages.oldTitle)} />}
      leftButtonType={isClosedByButton ? undefined : LeftButtonType.CLOSE}
      onLeftButtonPress={openHub}
      testID={general.navigationBarTitle}
      backButtonTestID={general.navigationBarCloseButton}
      rightComponent={steps}
    />
  );
  if (!isNewDesign) {
    return (
      <>
        {bar}
        {children}
      </>
    );
  }
  return (
    <>
      <DarkBackgroundImage />
      {children}
      <LinearGradient
        colors={['rgb(30, 11, 69)', 'rgba(30, 11, 69, 0)']}
        locations={[0.5, 1]}
        style={styles.bar}
      >
        {bar}
      </LinearGradient>
    </>
  );
}

interface PageProps {
  /** The picture at its top reaches behind the bar. */
  isBehindBar?: boolean;
  children: ReactNode;
}

function Page({ isBehindBar = false, children }: PageProps) {
  const { bottom } = useSafeAreaInsets();
  const barInset = useNavBarInset();
  const paddingTop = (isBehindBar ? barInset : 0) + rem(16);
  return (
    <ScrollView
      contentContainerStyle={[styles.page, { paddingTop, paddingBottom: bottom + rem(16) }]}
      style={styles.scroll}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1 },
  scroll: { flex: 1 },
  bar: { position: 'absolute', top: 0, width: '100%' },
  page: { paddingHorizontal: rem(16) },
  back: { marginTop: rem(16) },
});
