import { Picture } from 'platform/picture';
import { CachedPicture } from 'platform/picture/CachedPicture';
import type { PictureProps } from 'platform/picture/types';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const cachingFlag = featureFlag('feature_expo_image', false);

/** Draws the app's own pictures and remote ones. */
export function FastImage(props: PictureProps) {
  const isCached = useFeatureFlag(cachingFlag);
  return isCached ? <CachedPicture {...props} /> : <Picture {...props} />;
}
