/*
 * Shows a button that scrolls to the explanation of jars, then the steps with dividers between
 * them, and last a button to begin. The page that holds it passes in its scroll view, and the
 * first button moves that view to the measured place of the steps. The last button leads to a
 * top-up or to a new jar, depending on the balance. Each press is reported before it acts, and a
 * config flag can turn off the whole block.
 */
import { useRef, type RefObject } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDeFiJarsConfig } from '../../../hooks/useDeFiJarsConfig';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import {
  Button,
  ButtonColor,
  ButtonSize,
  Colors,
  Icon,
  IconPosition,
  IconType,
  rem,
  TextStyles,
} from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { measureInPage } from 'src/shared/ui/measure';
import { TastyButton } from 'src/shared/ui/TastyButton';
import { joinWithBuilder } from 'src/utils/lists';
import { looks } from '../looks';
import { Configs } from './constants';

const messages = {
  introduce: {
    id: 'Grow.components.shared.NoJarsOnboarding.index.introduce',
    defaultMessage: 'Introducing Vovivi Zede',
  },
  startGrowing: {
    id: 'Grow.components.shared.NoJarsOnboarding.index.startGrowing',
    defaultMessage: 'Start growing',
  },
  topUpAndGrow: {
    id: 'Grow.components.shared.NoJarsOnboarding.index.topUpAndGrow',
    defaultMessage: 'Top up and grow',
  },
};

interface Props {
  /**
   * Must be the scroll view that this block lies in, because the steps are measured against it and
   * it is the one that scrolls.
   */
  scrollRef: RefObject<ScrollView | null>;
  /**
   * Picks the label, the reported type and the destination of the last button, which have to
   * change together.
   */
  isLowBalance: boolean;
}

/**
 * All buttons here share one event and differ in its type: scroll_down, top_up or start_growing.
 */
const report = (type: string) => analytics.trackEvent(event.NEW_USERS_ONBOARDING_CLICKED, { type });

/** Explains jars in four steps, below a button that scrolls there. */
export function NoJarsOnboarding({ scrollRef, isLowBalance }: Props) {
  const { navigate } = useAppNavigation();
  const { createJar } = useDestinations();
  const block = useRef<View>(null);
  const { top } = useSafeAreaInsets();
  // This hook is called on every render, like those above it. A new hook must also go above this
  // return, or the number of hooks would change with the flag.
  if (!useDeFiJarsConfig().zeroScreenOnboarding) return null;

  // Measures at the time of the press, so the target is right even if content above has changed
  // its height. The top inset is taken off to keep the heading clear of the status bar: a pageY of
  // 900 and an inset of 50 scroll to 850.
  const showSteps = () => {
    report('scroll_down');
    measureInPage(scrollRef.current, block, ({ pageY }) => scrollRef.current?.scrollTo({ y: pageY - top }));
  };
  const start = () => {
    report(isLowBalance ? 'top_up' : 'start_growing');
    if (isLowBalance) navigate('TopUp', { source: 'GrowZeroState' });
    else createJar();
  };

  // The view around the steps has collapsable off because Android may otherwise drop a view that
  // does nothing but layout, and the ref would have nothing to measure.
  return (
    <>
      <Button
        size={ButtonSize.SMALL}
        color={ButtonColor.SEMIWHITE}
        icon={<Icon type={IconType.ARROW_DOWN} />}
        iconPosition={IconPosition.RIGHT}
        onPress={showSteps}
        style={styles.introduce}
      >
        <FormattedMessage {...messages.introduce} />
      </Button>
      <View ref={block} collapsable={false} style={styles.steps}>
        {joinWithBuilder(
          Configs.map((step) => <Step key={step.title.id} {...step} />),
          (position) => (
            <View key={position} style={styles.divider} />
          ),
        )}
        <TastyButton onPress={start}>
          <FormattedMessage {...(isLowBalance ? messages.topUpAndGrow : messages.startGrowing)} />
        </TastyButton>
      </View>
    </>
  );
}

const Step = ({ title, body, image }: (typeof Configs)[number]) => (
  <View style={styles.step}>
    <FastImage source={image} resizeMode="contain" style={styles.image} />
    <TextStyles.TitleM role="heading" style={looks.centred}>
      <FormattedMessage {...title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={looks.centredDim}>
      <FormattedMessage {...body} />
    </TextStyles.BodyM>
  </View>
);

/**
 * The height of the pictures is fixed and they are fitted whole, so their proportions do not shift
 * the text below.
 */
const styles = StyleSheet.create({
  introduce: { alignSelf: 'center', maxWidth: '90%' },
  steps: { gap: rem(32), paddingTop: rem(16), paddingHorizontal: rem(24) },
  divider: { alignSelf: 'center', width: '50%', height: 1, backgroundColor: Colors.white10 },
  step: { gap: rem(8) },
  image: { width: '100%', height: rem(220) },
});
