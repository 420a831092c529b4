/*
 * Makes full-size background pictures from one factory, which differ only in their source. They
 * lie absolutely in their parent and are hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import darkBackground from 'assets/images/dark_background.webp';
import defaultBackground from 'assets/images/default_bg.webp';
import successBackground from 'assets/images/success_background.webp';
import { locales } from 'platform/locales';
import type { PictureProps } from 'platform/picture/types';
import { FastImage } from '../FastImage/FastImage';

/**
 * The caller's props come after the defaults and can replace them, while its style is merged over
 * the base. A `transform` in that style would replace the mirroring.
 */
const createBackground =
  (source: PictureProps['source']) =>
  ({ style, ...props }: Partial<PictureProps>) => (
    <FastImage source={source} aria-hidden {...props} style={[styles.picture, style]} />
  );

/** Pictures that fill their parent, behind a screen's content. */
export const BackgroundImage = createBackground(defaultBackground);
export const SuccessBackgroundImage = createBackground(successBackground);
export const DarkBackgroundImage = createBackground(darkBackground);

/**
 * The direction is read once, at load; pictures are mirrored for right-to-left languages.
 */
const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    transform: [{ scaleX: locales.isRTL() ? -1 : 1 }],
  },
});
