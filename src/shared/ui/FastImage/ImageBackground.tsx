import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { CachedPicture } from 'platform/picture/CachedPicture';
import type { PictureProps } from 'platform/picture/types';

interface Props extends Omit<PictureProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

/** A picture behind content. */
export const ImageBackground = ({ style, imageStyle, children, ...picture }: Props) => (
  <View style={style}>
    <CachedPicture {...picture} style={[StyleSheet.absoluteFill, imageStyle]} />
    {children}
  </View>
);
