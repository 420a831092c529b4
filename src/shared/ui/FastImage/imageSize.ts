import type { PictureLoadEvent, PictureSize } from 'platform/picture/types';

/** The natural size of the picture that a `FastImage` has loaded. */
export const imageSize = (event: PictureLoadEvent): PictureSize =>
  'source' in event ? event.source : event.nativeEvent.source;
