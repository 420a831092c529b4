/*
 * Shows one reward as a card, its cover above its title and an arrow, and opens its prize draw on
 * a press. The parent sets the width, because it also works out the scroll distance between cards
 * from it.
 */
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import type { RewardOffer } from 'src/Rewards/store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { useDestinations } from 'src/shared/navigation/useDestinations';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { looks } from '../looks';

export function RewardCard({ reward, width }: { reward: RewardOffer; width: number }) {
  const { openPrizeDraw } = useDestinations();
  // The event carries the title for the statistics, while the navigation goes by the id. The
  // tracking call comes first and is not awaited, so it does not hold up the opening.
  const open = () => {
    analytics.trackEvent(event.ZERO_STATE_REWARD, { reward: reward.title });
    openPrizeDraw(reward.id);
  };
  return (
    <PressableScale delayAnimation onPress={open} style={[styles.card, { width }]}>
      <FastImage source={{ uri: reward.image_url }} style={styles.cover} />
      <View style={[looks.row, styles.footer]}>
        <TextStyles.CalloutL numberOfLines={2} style={looks.shrink}>
          {reward.title}
        </TextStyles.CalloutL>
        <View style={[styles.arrow, mirrored]}>
          <Icon type={IconType.ARROW_RIGHT} color={Colors.darkPurple} />
        </View>
      </View>
    </PressableScale>
  );
}

/**
 * The cover's height follows from the card's width: 320 wide gives 200 high. The footer grows to
 * take up spare height when a card is stretched beyond its content, as next to one whose title
 * needs two lines.
 */
const styles = StyleSheet.create({
  card: { borderRadius: rem(16), overflow: 'hidden', backgroundColor: Colors.white10 },
  cover: { width: '100%', aspectRatio: 16 / 10 },
  footer: { flexGrow: 1, padding: rem(14) },
  arrow: {
    width: rem(32),
    height: rem(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: rem(10),
    backgroundColor: Colors.white,
  },
});
