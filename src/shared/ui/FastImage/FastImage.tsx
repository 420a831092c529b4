import { useState, type ReactNode } from 'react';
import type { ImageURISource } from 'react-native';
import { Picture } from 'platform/picture';
import { CachedPicture } from 'platform/picture/CachedPicture';
import type { PictureProps } from 'platform/picture/types';
import { watchNetworkReturn } from 'src/shared/api/despiteGap';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useNetworkReturn } from 'src/shared/hooks/useNetworkReturn';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const cachingFlag = featureFlag('feature_expo_image', false);

interface Props extends Omit<PictureProps, 'onError'> {
  /** Stands in for a remote picture that can't be had. */
  fallback?: ReactNode;
}

/**
 * Draws the app's own pictures and remote ones. One that has failed gets another try when the network or the app is back:
 * no view of a phone takes one by itself.
 */
export function FastImage({ fallback, ...props }: Props) {
  const isCached = useFeatureFlag(cachingFlag);
  const [attempt, setAttempt] = useState(() => ({ key: 0, isBack: watchNetworkReturn() }));
  const [failed, setFailed] = useState<string>();
  // On a phone the app's own pictures have no address.
  const { uri } = props.source as ImageURISource;
  const hasFailed = failed !== undefined && failed === uri;
  const Shown = isCached ? CachedPicture : Picture;
  const tryAgain = () => {
    setFailed(undefined);
    setAttempt({ key: attempt.key + 1, isBack: watchNetworkReturn() });
  };
  return (
    <>
      {hasFailed && <Return onReturn={tryAgain} />}
      {(hasFailed && fallback) || (
        <Shown
          key={attempt.key}
          {...props}
          // The word of a gap's failure may come after its end.
          onError={uri ? () => (attempt.isBack() ? tryAgain() : setFailed(uri)) : undefined}
        />
      )}
    </>
  );
}

/** A part of its own: pictures that are there don't listen. */
function Return({ onReturn }: { onReturn: () => void }) {
  useNetworkReturn(onReturn);
  useAppState({ didBecomeActive: onReturn });
  return null;
}
