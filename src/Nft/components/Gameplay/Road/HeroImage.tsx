import { memo } from 'react';
import type { PictureProps } from 'platform/picture/types';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** A picture of the run, stretched to its place. A tap lights it up without drawing it anew. */
export const HeroImage = memo(function HeroImage(props: PictureProps) {
  return <FastImage resizeMode="stretch" {...props} />;
});
