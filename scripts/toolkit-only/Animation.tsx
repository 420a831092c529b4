/*
 * Plays a tiny vector animation once in a 100 by 100 box. The shape, its layer and the document
 * around them are plain objects, which the light player draws as SVG into the element of the view
 * after mounting.
 */
import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

const dot = {
  ty: 'gr',
  it: [
    { ty: 'el', s: { a: 0, k: [60, 60] }, p: { a: 0, k: [0, 0] } },
    { ty: 'fl', c: { a: 0, k: [1, 0, 0.5, 1] }, o: { a: 0, k: 100 }, r: 1 },
    {
      ty: 'tr',
      p: { a: 0, k: [0, 0] },
      a: { a: 0, k: [0, 0] },
      s: { a: 0, k: [100, 100] },
      r: { a: 0, k: 0 },
      o: { a: 0, k: 100 },
    },
  ],
};
const layer = {
  ty: 4,
  ind: 1,
  ip: 0,
  op: 30,
  st: 0,
  sr: 1,
  bm: 0,
  shapes: [dot],
  ks: {
    o: { a: 0, k: 100 },
    r: { a: 0, k: 0 },
    p: { a: 0, k: [50, 50, 0] },
    a: { a: 0, k: [0, 0, 0] },
    s: { a: 0, k: [100, 100, 100] },
  },
};
/**
 * 30 frames at 60 a second last half a second. The dot is 60 wide and centred at 50, so it spans
 * 20 to 80.
 */
const animationData = { v: '5.7.4', fr: 60, ip: 0, op: 30, w: 100, h: 100, assets: [], layers: [layer] };

export default function Animation() {
  const box = useRef<View>(null);
  useEffect(() => {
    const container = box.current as unknown as Element;
    const player = lottie.loadAnimation({ container, renderer: 'svg', loop: false, animationData });
    // Without this, a remount would leave the old player and its drawing behind.
    return () => player.destroy();
  }, []);
  return <View ref={box} style={{ width: 100, height: 100 }} />;
}
