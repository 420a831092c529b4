import { useState, type ReactNode } from 'react';
import { StyleSheet, type ImageURISource } from 'react-native';
import { Picture } from 'platform/picture';
import { CachedPicture } from 'platform/picture/CachedPicture';
import type { PictureProps } from 'platform/picture/types';
import { useAppState } from 'src/shared/hooks/useAppState';
import { useNetworkReturn } from 'src/shared/hooks/useNetworkReturn';
import { watchNetworkReturn } from 'src/shared/networkReturn';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

const cachingFlag = featureFlag('feature_expo_image', false);

interface Props extends PictureProps {
  /** Stands in for a remote picture that can't be had. */
  fallback?: ReactNode;
}

/**
 * Draws the app's own pictures and remote ones. One that has failed gets another try when the network or the app is back:
 * no view of a phone takes one by itself.
 */
export function FastImage({ fallback, ...props }: Props) {
  const isCached = useFeatureFlag(cachingFlag);
  const [attempt, setAttempt] = useState(() => ({ key: 0, isNetworkBack: watchNetworkReturn() }));
  /** Stays until a later attempt has brought the picture. */
  const [failed, setFailed] = useState<{ uri: string; key: number }>();
  // On a phone the app's own pictures have no address.
  const { uri } = props.source as ImageURISource;
  const hasFailed = failed !== undefined && failed.uri === uri;
  const standIn = hasFailed && fallback;
  const Shown = isCached ? CachedPicture : Picture;

  const tryAgain = () => setAttempt({ key: attempt.key + 1, isNetworkBack: watchNetworkReturn() });
  const fail = () => {
    props.onError?.();
    if (uri) setFailed({ uri, key: attempt.key });
    // Phones may tell of what a gap has broken only after it.
    if (attempt.isNetworkBack()) tryAgain();
  };
  const awaited: Partial<PictureProps> | false = hasFailed && {
    style: standIn ? [props.style, styles.hidden] : props.style,
    onLoad(event) {
      setFailed(undefined);
      props.onLoad?.(event);
    },
  };

  return (
    <>
      {hasFailed && <Return onReturn={tryAgain} />}
      {standIn}
      {!(standIn && failed.key === attempt.key) && (
        <Shown key={attempt.key} {...props} {...awaited} onError={uri ? fail : props.onError} />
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

const styles = StyleSheet.create({ hidden: { position: 'absolute', opacity: 0 } });
