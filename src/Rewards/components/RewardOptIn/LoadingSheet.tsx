/*
 * Shows that the entry is in progress: a spinner, a fixed heading and the title passed in, over a
 * pattern. It offers nothing to press.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import pattern from 'assets/images/rewards/bg_pattern.webp';
import { TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { looks } from './looks';

const messages = {
  title: { id: 'Rewards.components.RewardOptIn.LoadingSheet.title', defaultMessage: 'Opting in' },
};

export const LoadingSheet = ({ title }: { title: string }) => (
  <View style={styles.step} aria-busy>
    <FastImage source={pattern} style={styles.pattern} />
    <Loading />
    <TextStyles.TitleM role="heading" style={looks.title}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={looks.text}>{title}</TextStyles.BodyM>
  </View>
);

/**
 * The pattern is placed absolutely and rendered first, so it lies behind the content. Its ratio
 * sets the height from the width: 414 wide gives 367 high.
 */
const styles = StyleSheet.create({
  step: {
    gap: rem(8),
    paddingHorizontal: rem(16),
    paddingTop: rem(40),
    paddingBottom: rem(88),
    overflow: 'hidden',
  },
  pattern: { position: 'absolute', bottom: 0, start: 0, end: 0, aspectRatio: 414 / 367 },
});
