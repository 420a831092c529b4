import { use, type CSSProperties } from 'react';
import { StyleSheet, View, type ImageURISource } from 'react-native';
import { inSpareTime } from '../spareTime';
import { fits } from './fits';
import { LoadsAhead } from './LoadsAhead';
import type { PictureProps } from './types';

const filling: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };

/** A blur fades the picture's edges, so they are laid outside the box. */
function blurred(radius: number): CSSProperties {
  const size = `calc(100% + ${4 * radius}px)`;
  return { filter: `blur(${radius}px)`, inset: -2 * radius, width: size, height: size };
}

/** Otherwise the browser unpacks it when a scroll brings it near, and holds back what the page draws meanwhile. */
const unpackAhead = (picture: HTMLImageElement) =>
  // Refused for one that has left the page.
  inSpareTime(() => void picture.decode().catch(() => undefined));

/** The browser loads and keeps a picture by itself: nothing is drawn again when it has come. */
export function CachedPicture({
  source,
  resizeMode = 'cover',
  blurRadius,
  accessibilityLabel = '',
  style,
  onLoadStart,
  onLoad,
  onError,
  onLoadEnd,
  ...props
}: PictureProps) {
  const loadsAhead = use(LoadsAhead);
  const { uri } = source as ImageURISource;
  return (
    <View {...props} style={[styles.box, style]}>
      {!!uri && (
        <img
          // A new key keeps the picture before from showing until this one has come.
          key={uri}
          src={uri}
          alt={accessibilityLabel}
          loading={loadsAhead ? 'eager' : 'lazy'}
          // Otherwise a scroll that brings it near would wait until it is unpacked.
          decoding={loadsAhead ? 'async' : 'auto'}
          draggable={false}
          style={{
            ...filling,
            objectFit: fits[resizeMode],
            ...(blurRadius ? blurred(blurRadius) : undefined),
          }}
          onLoad={({ currentTarget }) => {
            if (loadsAhead) unpackAhead(currentTarget);
            onLoad?.({ source: { width: currentTarget.naturalWidth, height: currentTarget.naturalHeight } });
            onLoadEnd?.();
          }}
          onError={({ currentTarget }) => {
            // Phones show nothing; a browser would draw its sign for a broken picture.
            currentTarget.style.opacity = '0';
            onError?.();
            onLoadEnd?.();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
