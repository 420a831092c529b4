/*
 * Draws a slide's picture and offers a factory that turns fixed props into a ready component. The
 * slides call the factory once while their modules load, so each gets a component of stable
 * identity that can also fetch its picture before it is shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { prefetch } from 'platform/picture/prefetch';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { SlideImage } from './Slide';

interface Props {
  source: number;
  /** Width by height. */
  aspectRatio: number;
  testID: string;
  children?: ReactNode;
}

/** A picture at full width in the middle of a slide's picture area, which it may overlap. */
export const SlidePicture = ({ source, aspectRatio, testID, children }: Props) => (
  <View style={styles.area} testID={testID}>
    <View style={[styles.frame, { aspectRatio }]}>
      <FastImage source={source} resizeMode="contain" style={styles.picture} />
    </View>
    {children}
  </View>
);

/**
 * Call it outside of rendering: every call makes a new component type, and React would unmount and
 * rebuild the picture if the type changed between renders.
 */
export const slidePicture = (props: Props): SlideImage =>
  Object.assign(() => <SlidePicture {...props} />, {
    // Nobody waits for the result, and a failed prefetch is swallowed so that it does not surface
    // as an unhandled rejection. The picture's own component still gets the same source when it
    // renders.
    loadAhead: () => void prefetch(props.source).catch(() => undefined),
  });

/**
 * The frame is out of the flow, so its height does not push the children. It is still centred by
 * the area's justifyContent, and a frame taller than the area sticks out equally above and below.
 */
const styles = StyleSheet.create({
  area: { flex: 1, justifyContent: 'center' },
  frame: { position: 'absolute', width: '100%' },
  picture: { width: '100%', height: '100%' },
});
