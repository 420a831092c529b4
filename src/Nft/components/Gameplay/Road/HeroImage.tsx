import type { PictureProps } from 'platform/picture/types';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

/** A picture of the run, stretched to its place. */
export const HeroImage = (props: PictureProps) => <FastImage resizeMode="stretch" {...props} />;
