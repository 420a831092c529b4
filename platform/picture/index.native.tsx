import { useRef, type FC } from 'react';
import { Image, StyleSheet, type ImageURISource } from 'react-native';
import { OS } from '../os';
import { CachedPicture } from './CachedPicture';
import type { PictureProps } from './types';

const PhoneImage = Image as unknown as FC<PictureProps>;

function PhonePicture({ onLoadStart, onLoadEnd, onError, ...props }: PictureProps) {
  const { uri = '' } = props.source as ImageURISource;
  const endedUri = useRef<string>(undefined);
  const start = () => {
    // An iPhone's view tells the start last, where the picture was there before the view.
    if (endedUri.current !== uri) onLoadStart?.();
  };
  const end = () => {
    endedUri.current = uri;
    onLoadEnd?.();
  };
  const fail = () => {
    onError?.();
    // An iPhone's view tells by itself that a load has ended with the failure.
    if (OS === 'android') end();
  };
  return (
    <PhoneImage
      {...props}
      // Without a listener Android's view has nothing to report.
      onLoadStart={onLoadStart && start}
      onLoadEnd={onLoadEnd && end}
      onError={onError || onLoadEnd ? fail : undefined}
    />
  );
}

/** Tokens and networks may have one for an icon. The phone's own view doesn't know such files. */
const isDrawing = ({ uri = '' }: ImageURISource) => /^data:image\/svg|\.svg($|[?#])/i.test(uri);

/** A picture as large as its style says. Left alone, the phone's own view takes the size of the file where the style is silent. */
export const Picture = ({ style, ...props }: PictureProps) => {
  const Shown = isDrawing(props.source as ImageURISource) ? CachedPicture : PhonePicture;
  return <Shown {...props} style={[styles.sized, style]} />;
};

const styles = StyleSheet.create({ sized: { width: 'auto', height: 'auto' } });
