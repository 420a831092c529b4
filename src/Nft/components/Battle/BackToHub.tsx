import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackToPlayHubButton } from 'src/PlayHub/components/PlayHub/BackToPlayHubButton';
import { usePlayHub } from 'src/PlayHub/flags';
import { rem } from 'src/shared/design';

/** Over the lower edge of the game's first screen, if the game is part of the play hub. */
export function BackToHub() {
  const { bottom } = useSafeAreaInsets();
  const isInHub = usePlayHub();
  return (
    isInHub && (
      <BackToPlayHubButton
        style={{ position: 'absolute', bottom: bottom + rem(8), start: rem(16), end: rem(16) }}
      />
    )
  );
}
