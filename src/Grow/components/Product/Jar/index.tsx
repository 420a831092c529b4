import { memo } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, Text, View } from 'react-native';
import completedLight from 'assets/images/growV2/shadow_completed.webp';
import runningLight from 'assets/images/growV2/shadow_progress.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { LinearGradient } from 'platform/gradient';
import { Figure } from '../../shared/Figure';
import { looks, rising, YELLOW } from '../../shared/looks';
import { useEarnedInterest, useJarProgress } from '../../../hooks/useJar';
import { getJarKey } from '../../../model/legacy';
import type { Jar } from '../../../model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { boldChunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Painted } from 'src/shared/ui/Painted';
import { EmptyButton } from '../EmptyButton';
import { Footer } from './Footer';
import { Heading } from './Heading';
import { Progress } from './Progress';

const messages = {
  rewardedSoFar: { id: 'Grow.components.Product.Jar.index.rewardedSoFar', defaultMessage: 'Rewarded so far' },
  rewarded: { id: 'Grow.components.Product.Jar.index.rewarded', defaultMessage: 'Rewarded' },
  amount: {
    id: 'Grow.components.Product.Jar.index.amount',
    defaultMessage: '{roziv} {amount, number, ::.######}',
  },
  empty: { id: 'Grow.components.Product.Jar.index.empty', defaultMessage: 'Empty Jar' },
  legacy: {
    id: 'Grow.components.Product.Jar.index.legacy',
    defaultMessage: '<Bold>Legacy Jar!</Bold> Can only be emptied manually',
  },
};

export const JarView = memo(function JarView({ jar }: { jar: Jar }) {
  const { navigate } = useAppNavigation();
  const progress = useJarProgress(jar);
  const amount = useEarnedInterest([jar]);
  const isCompleted = progress >= 1;
  const isClosed = jar.state === 'closed';

  const empty = () => {
    analytics.trackEvent(event.JAR_WITHDRAW, { id: jar.jar_index });
    if (jar.isCeFi) navigate('CeFiJarWithdraw', { depositId: jar.jar_index });
    else navigate('JarWithdraw', { jarIndex: jar.jar_index });
  };

  return (
    <LinearGradient
      colors={[Colors.white5, Colors.white10]}
      {...rising}
      style={styles.card}
      testID={`jar-${getJarKey(jar)}`}
    >
      {!isClosed && (
        <View style={[styles.light, mirrored]}>
          <FastImage source={isCompleted ? completedLight : runningLight} style={looks.fill} />
        </View>
      )}
      {jar.isCeFi && (
        <Painted paint={YELLOW} style={styles.banner}>
          <TextStyles.Footnote style={[looks.centred, looks.dark]}>
            <FormattedMessage {...messages.legacy} values={{ Bold: boldChunk }} />
          </TextStyles.Footnote>
        </Painted>
      )}
      <View style={styles.rows}>
        <View style={looks.row}>
          <Heading jar={jar} />
          <Progress jar={jar} progress={progress} />
        </View>
        <View style={looks.row}>
          <Figure title={jar.isCeFi ? messages.rewarded : messages.rewardedSoFar} as={TextStyles.TitleS}>
            <Text style={!isClosed && styles.earned}>
              <FormattedMessage {...messages.amount} values={{ amount }} />
            </Text>
          </Figure>
          {isCompleted && !isClosed && <EmptyButton label={messages.empty} onPress={empty} />}
        </View>
      </View>
      <Footer jar={jar} progress={progress} />
    </LinearGradient>
  );
});

const styles = StyleSheet.create({
  card: {
    marginTop: rem(10),
    marginHorizontal: rem(16),
    borderWidth: 1,
    borderColor: Colors.white10,
    borderRadius: rem(16),
    overflow: 'hidden',
  },
  light: { position: 'absolute', top: 0, width: '100%', aspectRatio: 1.8 },
  banner: { paddingHorizontal: rem(16), paddingVertical: rem(6) },
  rows: { gap: rem(12), padding: rem(16) },
  earned: { color: Colors.tealGreen },
});
