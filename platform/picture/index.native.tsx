import type { FC } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { PictureProps } from './types';

const PhonePicture = Image as unknown as FC<PictureProps>;

/** As large as its style says. Left alone, the phone's own view takes the size of the file where the style is silent. */
export const Picture = ({ style, ...props }: PictureProps) => (
  <PhonePicture {...props} style={[styles.sized, style]} />
);

const styles = StyleSheet.create({ sized: { width: 'auto', height: 'auto' } });
