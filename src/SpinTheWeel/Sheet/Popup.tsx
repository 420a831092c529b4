import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import picture from 'assets/images/wheel/popup.webp';
import { rem } from 'src/shared/design';
import { spinScreen } from 'src/shared/testIds';
import { BackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { popupShape } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useSpinTheWheel } from '../hooks/useSpinTheWheel';
import { NoSpin } from '../ui/NoSpin';
import { SomeWinningsRoziv } from '../ui/SomeWinningsRoziv';
import { SomeWinningsSteps } from '../ui/SomeWinningsSteps';

interface Props extends PopupBodyProps {
  onLeave: () => void;
  onClaim: () => void;
  onSpin: () => void;
}

/** Holds back whoever leaves: there is a spin to make, or a prize to claim. */
export function Popup({ onLeave, onClaim, onSpin, close }: Props) {
  const { section, isStepsReward } = useSpinTheWheel();
  const closeAnd = (run: () => void) => () => {
    close();
    run();
  };

  // A spin that ends meanwhile may win nothing, and then there is nothing to say.
  const isBlank = section?.value === 0;
  const closeBlank = useEffectEvent(close);
  useEffect(() => {
    if (isBlank) closeBlank();
  }, [isBlank]);

  return (
    <View style={[popupShape, styles.card]}>
      <BackgroundImage />
      <FastImage source={picture} aria-hidden testID={spinScreen.popupImage} style={styles.picture} />
      <View style={styles.content}>
        {!section ? (
          <NoSpin onSpin={close} onClose={closeAnd(onLeave)} />
        ) : isStepsReward ? (
          <SomeWinningsSteps onClaim={closeAnd(onClaim)} onSpin={closeAnd(onSpin)} />
        ) : (
          <SomeWinningsRoziv onClaim={closeAnd(onClaim)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: '92%' },
  picture: { width: '100%', aspectRatio: 154 / 181 },
  // The texts lie over the lower part of the picture.
  content: { marginTop: '-58%', gap: rem(16), padding: rem(16) },
});
