import type { FC } from 'react';
import { Image, StyleSheet, type ImageURISource } from 'react-native';
import { CachedPicture } from './CachedPicture';
import type { PictureProps } from './types';

const PhonePicture = Image as unknown as FC<PictureProps>;

/** Tokens and networks may have one for an icon. The phone's own view doesn't know such files. */
const isDrawing = ({ uri = '' }: ImageURISource) => /^data:image\/svg|\.svg($|[?#])/i.test(uri);

/** A picture as large as its style says. Left alone, the phone's own view takes the size of the file where the style is silent. */
export const Picture = ({ style, ...props }: PictureProps) => {
  const Shown = isDrawing(props.source as ImageURISource) ? CachedPicture : PhonePicture;
  return <Shown {...props} style={[styles.sized, style]} />;
};

const styles = StyleSheet.create({ sized: { width: 'auto', height: 'auto' } });
