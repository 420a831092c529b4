import { useEffect, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type TextProps } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { usePressScale } from 'src/shared/ui/PressableScale';
import { TickerLabel } from 'src/shared/ui/TickerLabel';
import { ClaimingState } from '../../../store/claimings';
import type { ClaimCardConfig } from './ClaimCardConfig';
import { ClaimCardIcon } from './ClaimCardIcon';

export const CARD_WIDTH = rem(162);
/** How far a card's texts grow with the phone's: the card itself doesn't. */
export const MAX_GROWTH = 1.1;
/** How long a burning card rests before it swells and its amount counts down. */
export const EVAPORATION_DELAY = 1500;

interface Props {
  config: ClaimCardConfig;
  /** Belongs to the surface, and is there while no mask is. */
  content?: ReactNode;
  /** Stands in place of the content, beside the surface: it works also while the card is disabled. */
  button?: ReactNode;
  onPress: () => void;
  disabled: boolean;
}

export function ClaimCard({ config, content, button, onPress, disabled }: Props) {
  const pulse = useEvaporatingPulse(config.isBurning);
  const { scaled, surface } = usePressScale({ weight: 'light', delayAnimation: true });
  return (
    <Animated.View style={pulse}>
      <Animated.View style={[styles.card, config.isBurning && styles.burning, scaled]}>
        <Pressable
          role="link"
          disabled={disabled}
          onPress={onPress}
          {...surface}
          style={StyleSheet.absoluteFill}
        >
          <FastImage source={config.image} style={StyleSheet.absoluteFill} />
          <Lines {...config} />
          {config.hasMask ? <Mask {...config} /> : !button && content}
        </Pressable>
        {!config.hasMask && button}
      </Animated.View>
    </Animated.View>
  );
}

function useEvaporatingPulse(isBurning: boolean) {
  const scale = useSharedValue(1);
  useEffect(() => {
    if (!isBurning) return;
    const to = (value: number, delay: number) => withDelay(delay, withTiming(value, { duration: 300 }));
    scale.set(withSequence(to(1.05, EVAPORATION_DELAY), to(1, 2000)));
  }, [isBurning, scale]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
}

const SmallLine = ({ style, ...props }: TextProps) => (
  <TextStyles.CalloutM maxFontSizeMultiplier={MAX_GROWTH} {...props} style={[styles.faint, style]} />
);

function Lines({ state, title, subtitle, isUnread, amount, steps, caption }: ClaimCardConfig) {
  const isEmpty = state === ClaimingState.UNCLAIMABLE;
  const Subtitle = isUnread ? SmallLine : TextStyles.CalloutL;
  return (
    <View style={styles.lines}>
      <SmallLine>{title}</SmallLine>
      {isEmpty && subtitle ? <Subtitle maxFontSizeMultiplier={MAX_GROWTH}>{subtitle}</Subtitle> : null}
      {!isEmpty && amount !== 0 && (
        <TickerLabel value={amount} minDisplayedAmount={0.01} LabelComponent={TextStyles.CalloutL} />
      )}
      {steps ? (
        <TickerLabel value={steps} currency="steps" maxPrecision={0} LabelComponent={SmallLine} />
      ) : caption ? (
        <SmallLine>{caption}</SmallLine>
      ) : null}
    </View>
  );
}

const VEIL = ['rgba(25, 3, 58, 0)', Colors.violet60, Colors.violet] as const;

const Mask = ({ state, gradientImage, maskTitle }: ClaimCardConfig) => (
  <View style={styles.mask}>
    <LinearGradient colors={VEIL} style={StyleSheet.absoluteFill} />
    {gradientImage && <FastImage source={gradientImage} style={StyleSheet.absoluteFill} />}
    <ClaimCardIcon state={state} />
    <TextStyles.CalloutM maxFontSizeMultiplier={MAX_GROWTH}>{maskTitle}</TextStyles.CalloutM>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: rem(200),
    borderRadius: rem(16),
    borderWidth: 1,
    borderColor: Colors.white80,
    backgroundColor: Colors.violet,
    overflow: 'hidden',
  },
  burning: { borderColor: Colors.yellow30 },
  lines: { alignItems: 'flex-start', padding: rem(12), gap: rem(2) },
  faint: { color: Colors.white80 },
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: rem(8),
    paddingBottom: rem(20),
  },
});
