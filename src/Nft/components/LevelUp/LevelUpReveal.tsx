/*
 * Reveals a levelled-up pair full screen, first as a large picture under its title, then with a
 * panel that slides up from the bottom. A single progress value from 0 to 1 drives both the
 * picture and the panel, so they move in step. Where they start and end is computed from the
 * measured title and panel. On arrival a state flag is set, which starts the confetti if the last
 * level has been reached.
 */
import { useEffect, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useFrameSize } from 'platform/frame';
import { Button, Colors, rem, TextStyles } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Legs } from '../../store/records';
import { NftLevelBadge } from '../NftLevelBadge';
import { SoftEdges } from '../SoftEdges';
import { LevelUpMaxPower } from './LevelUpMaxPower';
import { LevelUpPower } from './LevelUpPower';

const messages = {
  number: { id: 'Nft.components.LevelUp.LevelUpReveal.number', defaultMessage: '#{num}' },
  close: { id: 'Nft.components.LevelUp.LevelUpReveal.close', defaultMessage: 'View stats' },
};

/**
 * In milliseconds: the picture stands alone for 4000, then the move takes 900, so the panel is in
 * place after about 4900.
 */
const DELAY = 4000;
const DURATION = 900;
/** How much of the panel shows before it rises. */
const PEEP = rem(20);

interface Props {
  oldLegs: Legs;
  legs: Legs;
  onClose: () => void;
}

/** The new look of a pair, and then what it can do. */
export function LevelUpReveal({ oldLegs, legs, onClose }: Props) {
  const frame = useFrameSize();
  const insets = useSafeAreaInsets();
  const [title, onTitleLayout] = useOnLayout();
  const [panel, onPanelLayout] = useOnLayout();
  const [isInPlace, setInPlace] = useState(false);
  const progress = useSharedValue(0);
  // The animation's callback runs on the UI thread, where React state cannot be set directly, so
  // scheduleOnRN hands the call back to the React Native thread.
  useEffect(() => {
    const arrive = () => setInPlace(true);
    progress.set(
      withDelay(
        DELAY,
        withTiming(1, { duration: DURATION }, () => scheduleOnRN(arrive)),
      ),
    );
  }, [progress]);

  // The lower edge of the title, where the picture begins. Its first height reaches down to the
  // strip of panel that is already visible.
  const startTop = title.y + title.height;
  const startHeight = frame.height - startTop - PEEP;
  // Centres a square as wide as the frame between title and panel. With the title ending at 120,
  // the panel at 560 and a width of 400, that is (560 + 120 - 400) / 2 = 140, leaving 20 above and
  // below. On a short screen the result may be far smaller, so the picture climbs at most rem(40)
  // over the title.
  const endTop = Math.max(startTop - rem(40), (panel.y + startTop - frame.width) / 2);
  // The picture is always as wide as the surface, so ending at a height of frame.width makes it
  // square.
  const pictured = useAnimatedStyle(() => ({
    top: interpolate(progress.get(), [0, 1], [startTop, endTop]),
    height: interpolate(progress.get(), [0, 1], [startHeight, frame.width]),
  }));
  // Moves the panel by a transform, which leaves its measured layout position at the final place;
  // the calculation of endTop depends on that. A panel 300 high with a peep of 20 starts 280 lower
  // and is 140 lower halfway.
  const risen = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.get()) * (panel.height - PEEP) }],
  }));
  // The old record is needed for nothing but its step boost; all else on the screen comes from the
  // new one.
  const power = { oldPower: oldLegs.step_boost, newPower: legs.step_boost };

  return (
    <View style={styles.surface}>
      <Animated.View style={[styles.picture, pictured]}>
        <FastImage source={{ uri: legs.url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <SoftEdges />
      </Animated.View>
      <View onLayout={onTitleLayout} style={[styles.title, { marginTop: insets.top + rem(22) }]}>
        <View style={styles.names}>
          <TextStyles.TitleL role="heading">{legs.title}</TextStyles.TitleL>
          <TextStyles.BodyM style={styles.number}>
            <FormattedMessage {...messages.number} values={{ num: String(legs.number) }} />
          </TextStyles.BodyM>
        </View>
        <NftLevelBadge level={legs.level} />
      </View>
      <View style={styles.spacer} />
      <Animated.View
        onLayout={onPanelLayout}
        style={[styles.panel, { paddingBottom: insets.bottom + rem(16) }, risen]}
      >
        {legs.next_level ? <LevelUpPower {...power} /> : <LevelUpMaxPower {...power} isInPlace={isInPlace} />}
        <Button onPress={onClose}>
          <FormattedMessage {...messages.close} />
        </Button>
      </Animated.View>
    </View>
  );
}

/**
 * The spacer takes the free height and so pushes the panel to the bottom, while the hidden
 * overflow cuts off the part that has not risen yet.
 */
const styles = StyleSheet.create({
  surface: { flex: 1, backgroundColor: Colors.darkPurple, overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%' },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: rem(12), marginHorizontal: rem(37) },
  names: { flex: 1 },
  number: { color: Colors.white80 },
  spacer: { flex: 1 },
  panel: {
    gap: rem(16),
    padding: rem(16),
    borderTopStartRadius: rem(24),
    borderTopEndRadius: rem(24),
    backgroundColor: '#181429',
  },
});
