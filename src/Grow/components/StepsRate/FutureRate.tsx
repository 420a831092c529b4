import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { useTomorrowRate } from '../../hooks/useStepperJar';
import { getVerifiedStepsForToday } from '../../store/stepSelectors';
import {
  Button,
  ButtonBorderRadius,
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
import { RavovozodLogoWhite } from 'src/shared/ravovozod/logos';
import { useAppSelector } from 'src/shared/store/hooks';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { GlassBorder } from '../shared/GlassCard';
import { looks, rising } from '../shared/looks';

const messages = {
  heading: { id: 'Grow.components.StepsRate.FutureRate.heading', defaultMessage: 'Walked today' },
  steps: { id: 'Grow.components.StepsRate.FutureRate.steps', defaultMessage: '{steps} {amount, number}' },
  tomorrow: {
    id: 'Grow.components.StepsRate.FutureRate.tomorrow',
    defaultMessage: 'Reward Rate for tomorrow:',
  },
  rate: { id: 'Grow.components.StepsRate.FutureRate.rate', defaultMessage: '{rate, number, ::.##} %' },
  trends: { id: 'Grow.components.StepsRate.FutureRate.trends', defaultMessage: 'Your trends' },
  footnote: {
    id: 'Grow.components.StepsRate.FutureRate.footnote',
    defaultMessage: 'Steps data collected from',
  },
};

export function FutureRate() {
  const { navigate } = useAppNavigation();
  const amount = useAppSelector(getVerifiedStepsForToday);
  const rate = useTomorrowRate();
  const openTrends = () => navigate('StepsTrends');
  return (
    <PressableScale delayAnimation onPress={openTrends}>
      <LinearGradient colors={[Colors.white5, Colors.white10]} {...rising} style={styles.card}>
        <View style={[styles.row, styles.today]}>
          <TextStyles.CalloutL style={looks.fill}>
            <FormattedMessage {...messages.heading} />
          </TextStyles.CalloutL>
          <TextStyles.TitleL style={TextStyles.BlackFont}>
            <FormattedMessage {...messages.steps} values={{ amount }} />
          </TextStyles.TitleL>
        </View>
        <View style={[styles.row, styles.tomorrow]}>
          <View style={looks.fill}>
            <TextStyles.Footnote>
              <FormattedMessage {...messages.tomorrow} />
            </TextStyles.Footnote>
            <TextStyles.CalloutL>
              <FormattedMessage {...messages.rate} values={{ rate }} />
            </TextStyles.CalloutL>
          </View>
          <Button
            size={ButtonSize.SMALL}
            color={ButtonColor.WHITE}
            borderRadius={ButtonBorderRadius.ROUNDED_12}
            icon={
              <View style={mirrored}>
                <Icon type={IconType.CHEVERON_RIGHT} color={Colors.darkPurple} />
              </View>
            }
            iconPosition={IconPosition.RIGHT}
            onPress={openTrends}
          >
            <FormattedMessage {...messages.trends} />
          </Button>
        </View>
        <View style={[styles.row, styles.source]}>
          <TextStyles.Footnote>
            <FormattedMessage {...messages.footnote} />
          </TextStyles.Footnote>
          <RavovozodLogoWhite width={rem(84)} height={rem(16)} />
        </View>
        <GlassBorder radius={20} />
      </LinearGradient>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: rem(20), overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  today: { padding: rem(20) },
  tomorrow: {
    marginHorizontal: rem(16),
    marginBottom: rem(12),
    padding: rem(12),
    borderRadius: rem(16),
    backgroundColor: Colors.darkPurple80,
  },
  source: {
    flexWrap: 'wrap',
    justifyContent: 'center',
    padding: rem(10),
    backgroundColor: Colors.darkPurple60,
  },
});
