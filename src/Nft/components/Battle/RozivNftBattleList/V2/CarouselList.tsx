import { useCallback, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useFrameSize } from 'platform/frame';
import { movedOften } from 'platform/motion';
import { PAGING_DIRECTION, SETTLING } from 'platform/paging/feel';
import { usePaging } from 'platform/paging/usePaging';
import { Colors } from 'src/shared/design';
import { useLatest } from 'src/shared/hooks/useLatest';
import { heroScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { Legs } from '../../../../store/records';

const messages = {
  legs: { id: 'Nft.components.Battle.RozivNftBattleList.V2.CarouselList.legs', defaultMessage: 'Legs' },
};

interface Props {
  legs: readonly Legs[];
  selected: number;
  /** The middle between two pairs has been passed, by a swipe or on the way to `selected`. */
  onSelect: (index: number) => void;
  onImageTap: () => void;
}

/** How high a picture is, in widths of it. */
export const PROPORTION = 1.05;
/** Further pairs are not loaded before they come near. */
const NEAR = 2;
/** A longer press is no tap. */
const TAP_TIME = 250;

/** The pictures of all pairs, one in front. The others fade and shrink as they leave. */
export function CarouselList({ legs, selected, onSelect, onImageTap }: Props) {
  const { formatMessage } = useIntl();
  const { width } = useFrameSize();
  /** What the swipe itself has chosen. Anything else chosen is where the list has to go. */
  const reported = useRef(selected);
  const isOnItsWay = useRef(false);

  const report = (index: number) => {
    if (isOnItsWay.current && index !== reported.current) return;
    isOnItsWay.current = false;
    reported.current = index;
    onSelect(index);
  };
  const latestReport = useLatest(report);
  /** A swipe that has stopped the list on its way may have taken it elsewhere. */
  const settle = useCallback(
    (index: number) => {
      isOnItsWay.current = false;
      latestReport.current(index);
    },
    [latestReport],
  );
  const { position, gesture, adjustable } = usePaging({
    count: legs.length,
    interval: width,
    oneAtATime: true,
    initialPage: selected,
    onSettled: settle,
  });
  useAnimatedReaction(
    () => Math.round(position.get()),
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(report, now);
    },
  );
  useEffect(() => {
    if (reported.current === selected) return;
    reported.current = selected;
    isOnItsWay.current = true;
    position.set(withTiming(selected, SETTLING));
  }, [position, selected]);

  const pages = legs.map((pair, index) =>
    Math.abs(index - selected) > NEAR ? null : (
      <Page
        key={pair.id}
        url={pair.url}
        index={index}
        width={width}
        position={position}
        isInFront={index === selected}
      />
    ),
  );
  const pressable = (
    <Pressable
      accessible={false}
      delayLongPress={TAP_TIME}
      onLongPress={() => undefined}
      onPress={onImageTap}
      style={StyleSheet.absoluteFill}
      {...(legs.length > 1 && {
        ...adjustable,
        'aria-label': formatMessage(messages.legs),
        'aria-valuetext': `${selected + 1}/${legs.length}`,
      })}
    >
      {pages}
    </Pressable>
  );
  if (legs.length <= 1) return pressable;
  return (
    <GestureDetector gesture={gesture}>
      <View style={StyleSheet.absoluteFill}>{pressable}</View>
    </GestureDetector>
  );
}

interface PageProps {
  url: string;
  index: number;
  width: number;
  position: SharedValue<number>;
  isInFront: boolean;
}

function Page({ url, index, width, position, isInFront }: PageProps) {
  const pose = useAnimatedStyle(() => {
    const distance = index - position.get();
    return {
      opacity: interpolate(Math.abs(distance), [0, 1], [1, 0], 'clamp'),
      transform: [
        { translateX: PAGING_DIRECTION * distance * width },
        { scale: interpolate(Math.abs(distance), [0, 1], [1, 0.7], 'clamp') },
      ],
    };
  });
  return (
    <Animated.View aria-hidden={!isInFront} style={[styles.page, movedOften, pose]}>
      <FastImage
        source={{ uri: url }}
        resizeMode="cover"
        style={styles.picture}
        testID={isInFront ? heroScreen.rozivNft : undefined}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkPurple },
  picture: { alignSelf: 'center', height: '100%', aspectRatio: 1 / PROPORTION },
});
