import { memo, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { FlashingView } from 'platform/flash';
import { triggerHaptic } from 'platform/haptics';
import { OS } from 'platform/os';
import { rem } from 'src/shared/design';
import { useFlashFor, useGameInput } from '../../../hooks/useGameInput';
import { useGameConfig } from '../../../hooks/useGameplay';
import { HitResult } from '../../../model/steps';
import { getFlash } from '../../../store/gameConfig';
import { words } from './artwork';
import { HeroImage } from './HeroImage';

const RESULTS = [HitResult.good, HitResult.perfect, HitResult.miss];

/** Says how good the last taps were, and lets the phone tick for a hit. */
export const TextHighlight = memo(function TextHighlight() {
  const input = useGameInput();
  const last = useFlashFor(input, getFlash(useGameConfig()));
  useEffect(() => {
    if (input && input.hitResult !== HitResult.miss)
      triggerHaptic(OS === 'ios' ? 'impactMedium' : 'impactLight');
  }, [input]);
  return RESULTS.map((result) => (
    <FlashingView
      key={result}
      isHidden
      flash={last?.shown.hitResult === result ? last.flash : undefined}
      style={styles.word}
    >
      <HeroImage source={words[result]} resizeMode="cover" style={StyleSheet.absoluteFill} />
    </FlashingView>
  ));
});

const styles = StyleSheet.create({
  word: {
    position: 'absolute',
    top: rem(34),
    left: '14%',
    width: '72%',
    height: rem(34),
    pointerEvents: 'none',
  },
});
