import type { ComponentProps } from 'react';
import gameLogo from 'assets/images/hero/game_logo.webp';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** The game's name, as a picture. */
export const GameLogo = (props: Omit<ComponentProps<typeof FastImage>, 'source'>) => (
  <FastImage
    {...props}
    source={gameLogo}
    resizeMode="contain"
    accessible
    role="img"
    aria-label="Roziv Hero"
  />
);
