/*
 * Draws one option as a card that acts as a radio button. A press only reports the option; the
 * parent decides and sends `selected` back. That flag sets the target of a single shared value,
 * `selection`, which springs between 0 and 1 and drives the leap of the picture and the cross-fade
 * of the two backgrounds, so they stay in step without further renders.
 */
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { interpolate, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { mirrored } from 'libs/design-kit/mirrored';
import { rem } from 'src/shared/design';
import { AnimatedVazImage } from 'src/shared/ui/FastImage/AnimatedVazImage';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { AnswerType, type PollOption } from '../../store/polls/records';
import { ToggleType, getChoiceConfigForAnswer, getConfigConfigForType } from '../Vote/looks';
import { ToggleMark } from '../Vote/ToggleMark';

interface Props {
  option: PollOption;
  /** The look of an option that names none goes by its place. */
  isFirst: boolean;
  selected: boolean;
  /**
   * Should stay the same function between renders, or `memo` can't spare the card a redraw.
   */
  onSelect: (option: PollOption) => void;
}

/** One of two options that stand side by side. Its picture leaps up when it is chosen. */
export const Choice = memo(function Choice({ option, isFirst, selected, onSelect }: Props) {
  // An option whose value has a look of its own uses that one. Otherwise the first card borrows
  // the look of `Option1` and the other that of `Option2`; the `!` relies on both being
  // configured.
  const look =
    getChoiceConfigForAnswer(option.value) ??
    getChoiceConfigForAnswer(isFirst ? AnswerType.Option1 : AnswerType.Option2)!;
  // Starts at 0 even for a card that mounts as selected, so its picture still leaps up.
  const selection = useSharedValue(0);
  useEffect(() => selection.set(withSpring(selected ? 1 : 0)), [selected, selection]);

  // At 0.5 the picture is 10 higher, turned by -10 degrees and 1.1 times as large; at 1 it is 20,
  // -20 and 1.2. `interpolate` isn't clamped, so when the spring overshoots 1, the scale
  // overshoots along with the rest.
  const leap = useAnimatedStyle(() => {
    const part = selection.get();
    return {
      transform: [
        { translateY: -20 * part },
        { rotate: `${-20 * part}deg` },
        { scale: interpolate(part, [0, 1], [1, 1.2]) },
      ],
    };
  });
  // Belongs to `look.bg`, and `shining` to `look.shine`. The two opacities add up to 1: at 0.25
  // the first shows at 0.25, the second at 0.75.
  const plain = useAnimatedStyle(() => ({ opacity: selection.get() }));
  const shining = useAnimatedStyle(() => ({ opacity: 1 - selection.get() }));
  // Start and end follow the direction of writing. The card and both backgrounds share these
  // radii, so that no image sticks out at a corner.
  const corners = {
    borderStartStartRadius: look.startRadius,
    borderEndStartRadius: look.startRadius,
    borderStartEndRadius: look.endRadius,
    borderEndEndRadius: look.endRadius,
  };

  // The shadow gets its opacity by a change of text: `rgb(1, 2, 3)` becomes `rgb(1, 2, 3, 0.3)`.
  // This needs a `shadowColor` that ends in a bracket and has no alpha; a hex colour would pass
  // through unchanged, at full strength.
  return (
    <PressableScale
      role="radio"
      aria-checked={selected}
      weight="light"
      onPress={() => onSelect(option)}
      style={[
        styles.card,
        corners,
        { boxShadow: selected ? `0 4px 16px ${look.shadowColor.replace(')', ', 0.3)')}` : undefined },
      ]}
      testID={`pollOption-${option.value}`}
    >
      <AnimatedVazImage source={look.bg} resizeMode="stretch" style={[styles.ground, corners, plain]} />
      <AnimatedVazImage source={look.shine} resizeMode="stretch" style={[styles.ground, corners, shining]} />
      <AnimatedVazImage
        source={{ uri: option.image_url }}
        resizeMode="contain"
        style={[styles.picture, mirrored, leap]}
      />
      <View style={styles.toggle}>
        <ToggleMark
          look={getConfigConfigForType(ToggleType.VOTE)}
          title={option.description}
          selected={selected}
        />
      </View>
    </PressableScale>
  );
});

const styles = StyleSheet.create({
  card: {
    flexBasis: '50%',
    flexShrink: 1,
    gap: rem(12),
    padding: rem(12),
    paddingTop: rem(32),
    borderWidth: 0.5,
    borderColor: 'rgba(255, 255, 255, 0.2)',
  },
  ground: { ...StyleSheet.absoluteFill },
  picture: { width: '100%', aspectRatio: 1, overflow: 'visible' },
  toggle: { minHeight: rem(48) },
});
