/*
 * Presents the assistant with a title, two benefits and the engines on offer, above a button that
 * leads to the question screen. The texts are kept as message descriptors and mostly formatted
 * where they are drawn. Only the button records the introduction as completed; the back arrow just
 * leaves. The backdrop is drawn first, so it lies beneath the rest.
 */
import { FormattedMessage, useIntl, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import backdrop from 'assets/images/rozivAi/roziv-logo-bg.webp';
import backdropRtl from 'assets/images/rozivAi/roziv-logo-bg_rtl.webp';
import { byDirection } from 'libs/design-kit/mirrored';
import { analytics } from 'src/shared/analytics/analytics';
import { Button, Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useOnboardingMark } from 'src/shared/hooks/useOnboardingMark';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { GradientTitle } from '../components/GradientTitle';
import { Engines } from '../components/Onboarding/Engines';
import { RozivAiEvent } from '../events';
import { ROZIV_AI_FEATURE_NAME } from '../onboarding';

/**
 * `{br}` in the title is a placeholder, not markup: whatever formats the title must supply its
 * value, and translations may place it elsewhere. The other texts have none and can go to
 * FormattedMessage without values.
 */
const messages = {
  title: {
    id: 'RozivAi.screens.Onboarding.title',
    defaultMessage: 'Walk into AI,{br}get smarter with every step',
  },
  subtitle: {
    id: 'RozivAi.screens.Onboarding.subtitle',
    defaultMessage: 'Spend your hard-walked $ROZIV on knowledge. Healthy body, healthy mind.',
  },
  descriptionTitle1: { id: 'RozivAi.screens.Onboarding.descriptionTitle1', defaultMessage: 'Smart Spending' },
  descriptionSubtitle1: {
    id: 'RozivAi.screens.Onboarding.descriptionSubtitle1',
    defaultMessage: 'Use your $ROZIV to ask questions and receive detailed responses from top AI models.',
  },
  descriptionTitle2: {
    id: 'RozivAi.screens.Onboarding.descriptionTitle2',
    defaultMessage: 'Comprehensive Advice',
  },
  descriptionSubtitle2: {
    id: 'RozivAi.screens.Onboarding.descriptionSubtitle2',
    defaultMessage:
      'Get insights on a variety of topics, including health, finance, and personal growth, from multiple AI perspectives.',
  },
  enginesTitle: { id: 'RozivAi.screens.Onboarding.enginesTitle', defaultMessage: 'Offered by' },
  chatGpt: { id: 'RozivAi.screens.Onboarding.chatGpt', defaultMessage: 'ChatGPT-4o' },
  cta: { id: 'RozivAi.screens.Onboarding.cta', defaultMessage: 'Get started' },
};

/** Introduces the assistant, once. */
export function Onboarding() {
  const { formatMessage } = useIntl();
  const { goBack, replace } = useAppNavigation();
  // The name ties the mark to this feature, so another one here would record the completion under
  // a different key.
  const { completeOnboarding } = useOnboardingMark(ROZIV_AI_FEATURE_NAME);
  // The footer reaches to the edge of the screen, so this inset is added to its lower padding.
  // With an inset of 34 it becomes 34 + rem(16), which overrides the bottom part of the plain
  // `padding` in the styles.
  const { bottom } = useSafeAreaInsets();

  // The mark is made before the screen goes away. `replace` puts the question screen in this one's
  // place, so going back from there doesn't lead to the introduction again.
  const start = () => {
    analytics.trackEvent(RozivAiEvent.ONBOARDING_CTA_CLICKED);
    completeOnboarding();
    replace('QuestionInput');
  };

  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.backdrop}>
        <FastImage source={byDirection(backdrop, backdropRtl)} resizeMode="contain" style={styles.picture} />
      </View>
      <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={goBack} />
      <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
        <GradientTitle title={messages.title} />
        <TextStyles.BodyM style={styles.faint}>
          <FormattedMessage {...messages.subtitle} />
        </TextStyles.BodyM>
        <Benefit title={messages.descriptionTitle1} text={messages.descriptionSubtitle1} />
        <Benefit title={messages.descriptionTitle2} text={messages.descriptionSubtitle2} />
        <View style={styles.engines}>
          <TextStyles.CalloutM style={styles.faint}>
            <FormattedMessage {...messages.enginesTitle} />
          </TextStyles.CalloutM>
          <Engines chatGpt={formatMessage(messages.chatGpt)} />
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom + rem(16) }]}>
        <Button onPress={start}>
          <FormattedMessage {...messages.cta} />
        </Button>
      </View>
    </View>
  );
}

/**
 * Takes descriptors rather than strings, so the caller needs no formatting. It is a constant
 * defined below its user, which works because Onboarding reads it only when it renders, after the
 * module has loaded.
 */
const Benefit = ({ title, text }: { title: MessageDescriptor; text: MessageDescriptor }) => (
  <View style={styles.benefit}>
    <Icon type={IconType.SPARK} color={Colors.pink} />
    <View style={styles.words}>
      <TextStyles.CalloutL>
        <FormattedMessage {...title} />
      </TextStyles.CalloutL>
      <TextStyles.BodyS style={styles.faint}>
        <FormattedMessage {...text} />
      </TextStyles.BodyS>
    </View>
  </View>
);

/**
 * `end` instead of `right` moves the backdrop to the other side in right-to-left layouts, matching
 * the picture chosen by `byDirection`. Its height follows from the width: on a screen 375 wide it
 * is 300 wide and 300 / (3 / 4) = 400 high. It ignores touches. `words` has `flex: 1` so that long
 * texts wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  backdrop: { position: 'absolute', top: 0, end: 0, width: '80%', aspectRatio: 3 / 4, pointerEvents: 'none' },
  picture: { width: '100%', height: '100%' },
  content: { gap: rem(20), paddingHorizontal: rem(16), paddingTop: rem(24), paddingBottom: rem(24) },
  faint: { color: Colors.white80 },
  benefit: { flexDirection: 'row', gap: rem(12) },
  words: { flex: 1, gap: rem(4) },
  engines: { gap: rem(10) },
  footer: {
    padding: rem(16),
    borderTopLeftRadius: rem(20),
    borderTopRightRadius: rem(20),
    backgroundColor: Colors.white5,
  },
});
