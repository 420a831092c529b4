import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { buildSettings } from 'platform/buildSettings';
import { Button, ButtonBorderRadius, rem } from 'src/shared/design';
import type { ButtonProps } from 'src/shared/design/Button/Button';
import { getBorderRadius } from 'src/shared/design/Button/look';

/** Milliseconds of one pulse. */
const [REST, RISE, PEAK, FALL] = [850, 300, 330, 300];
const CYCLE = REST + RISE + PEAK + FALL;
const at = (time: number) => `${((100 * time) / CYCLE).toFixed(1)}%`;

interface Props extends ButtonProps {
  glowColor: string;
  /** The blur at rest, and at its peak. */
  glowMinRadius?: number;
  glowMaxRadius?: number;
  isGlowing?: boolean;
}

/** A button with a glow behind it that swells and fades. */
export function GlowingButton({
  glowColor,
  glowMinRadius = 3,
  glowMaxRadius = 20,
  isGlowing = !buildSettings.isE2E,
  style,
  ...props
}: Props) {
  const glow = (radius: number) => ({
    borderRadius: rem(getBorderRadius(props.borderRadius ?? ButtonBorderRadius.ROUNDED)),
    boxShadow: `0 0 ${rem(radius)}px ${glowColor}`,
  });

  // The wide glow fades in over the narrow one: a blur that grows would be drawn anew at every frame.
  return (
    <View style={style}>
      {isGlowing && !props.disabled && (
        <View key={`${glowMinRadius}-${glowMaxRadius}`} style={[styles.glow, glow(glowMinRadius)]}>
          <Animated.View style={[styles.glow, glow(glowMaxRadius), motion.pulse]} />
        </View>
      )}
      <Button {...props} />
    </View>
  );
}

const motion = css.create({
  pulse: {
    opacity: 0,
    animationName: {
      from: { opacity: 0 },
      [at(REST)]: { opacity: 0 },
      [at(REST + RISE)]: { opacity: 1 },
      [at(REST + RISE + PEAK)]: { opacity: 1 },
      to: { opacity: 0 },
    },
    animationDuration: CYCLE,
    animationTimingFunction: 'ease-out',
    animationIterationCount: buildSettings.isE2E ? 2 : 'infinite',
  },
});

const styles = StyleSheet.create({
  glow: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
