/*
 * Draws the pressable card that sums up the step rate and opens the StepsRate screen. Two facts
 * from the store, whether a rate can exist yet and whether a step jar is running, choose the
 * title, the body and the footer. The calculating flag and the refresh callback come from the
 * parent and pass through to the footer, so the refresh state lives above this card.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { looks } from '../../shared/looks';
import { useRunningJarsLengthPerCategory } from '../../../hooks/usePerCategory';
import { JarProductCategory } from '../../../model/records';
import { isPassedMoreThan1DayAfterStepJarCreation } from '../../../store/stepSelectors';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { Calculating } from './Calculating';
import { Footer } from './Footer';
import { RateWithDiff } from './RateWithDiff';
import type { RateRefresh } from './useRateRefresh';

const messages = {
  todaysRate: {
    id: 'Grow.components.Category.StepsRate.index.todaysRate',
    defaultMessage: 'Today’s reward rate',
  },
  potentialRate: {
    id: 'Grow.components.Category.StepsRate.index.potentialRate',
    defaultMessage: 'Potential reward rate',
  },
};

/** Today's rate of the step jars, and the steps that it comes from. */
export function StepsRate({ calculating, onRefreshRate }: RateRefresh) {
  const { navigate } = useAppNavigation();
  // False while the step jar is too new to have a rate; the body then shows the initial collecting
  // text, whatever calculating says.
  const hasRate = useAppSelector(isPassedMoreThan1DayAfterStepJarCreation);
  const isRunning = useRunningJarsLengthPerCategory(JarProductCategory.STEPPER) > 0;
  // A rate with no running step jar is only what the user could earn, so the title says potential
  // and the footer is dropped. For example, hasRate true with 0 running jars is potential, with 1
  // it is today's rate. Without a rate the title stays today's, even with 0 running jars.
  const isPotential = hasRate && !isRunning;

  return (
    <PressableScale
      delayAnimation
      weight="light"
      onPress={() => navigate('StepsRate')}
      style={styles.frame}
      testID="stepsRateCard"
    >
      <View style={[looks.row, styles.box]}>
        <View style={styles.texts}>
          <TextStyles.CalloutS>
            <FormattedMessage {...(isPotential ? messages.potentialRate : messages.todaysRate)} />
          </TextStyles.CalloutS>
          {hasRate && !calculating ? <RateWithDiff /> : <Calculating initial={!hasRate} />}
        </View>
        <View style={[styles.chevron, mirrored]}>
          <Icon type={IconType.CHEVERON_RIGHT} />
        </View>
      </View>
      {!isPotential && <Footer hasRate={hasRate} calculating={calculating} onRefreshRate={onRefreshRate} />}
    </PressableScale>
  );
}

/**
 * The frame's padding of 1 lets its lighter colour show as a thin rim around the box. That is why
 * the box has a radius of 15 against the frame's 16: change one and the corners no longer run
 * parallel.
 */
const styles = StyleSheet.create({
  frame: {
    marginTop: rem(16),
    marginHorizontal: rem(16),
    padding: 1,
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  box: {
    paddingHorizontal: rem(15),
    paddingVertical: rem(12),
    borderRadius: rem(15),
    backgroundColor: Colors.darkPurple80,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  chevron: { padding: rem(8), borderRadius: rem(10), backgroundColor: Colors.white10 },
});
