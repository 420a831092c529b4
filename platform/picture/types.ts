import type { ImageSourcePropType, ImageStyle, StyleProp, ViewProps } from 'react-native';

/** How a picture fills its box. */
export type ResizeMode = 'contain' | 'cover' | 'stretch' | 'center';

export interface PictureSize {
  width: number;
  height: number;
}

/** Each view reports a loaded picture in its own way. */
export type PictureLoadEvent = { source: PictureSize } | { nativeEvent: { source: PictureSize } };

export interface PictureProps extends Omit<ViewProps, 'children' | 'style'> {
  source: ImageSourcePropType;
  resizeMode?: ResizeMode;
  blurRadius?: number;
  style?: StyleProp<ImageStyle>;
  /** Only phones report it. */
  onLoadStart?: () => void;
  onLoad?: (event: PictureLoadEvent) => void;
  onError?: () => void;
  /** Follows `onLoad` or `onError`. */
  onLoadEnd?: () => void;
}
