// On a canvas a frame costs half of what it does with a vector drawing, which the page lays out and paints again.
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { noteMovement } from '../spareTime';
import type { MovingColumns as Moving } from './types';

export const MovingColumns: Moving = ({ width, height, columns, gradient, start, end, testID }) => {
  const canvas = useRef<HTMLCanvasElement>(null);
  const time = useRef(start);
  const drawn = useRef<string[]>([]);
  const scale = devicePixelRatio;

  const draw = useEffectEvent((isAnew: boolean) => {
    const context = canvas.current?.getContext('2d');
    if (!context) return;
    context.setTransform(scale, 0, 0, scale, 0, 0);
    if (isAnew) {
      context.clearRect(0, 0, width, height);
      drawn.current = [];
    }
    columns.forEach((column, index) => {
      const outline = column.getOutline(time.current);
      if (outline === (drawn.current[index] ?? '')) return;
      drawn.current[index] = outline;
      const paint = context.createLinearGradient(0, gradient.bottom, 0, gradient.top);
      column.colors.forEach((color, stop) => paint.addColorStop(stop, color));
      context.fillStyle = paint;
      context.clearRect(column.left, 0, column.width, height);
      context.fill(new Path2D(outline));
    });
  });

  useLayoutEffect(() => {
    time.current = start;
    let firstFrame: number | undefined;
    let request = requestAnimationFrame(function drawOn(now) {
      time.current = Math.min(start + now - (firstFrame ??= now), end);
      draw(false);
      noteMovement();
      if (time.current < end) request = requestAnimationFrame(drawOn);
    });
    return () => cancelAnimationFrame(request);
  }, [start, end]);
  useLayoutEffect(() => draw(true));

  const pixels = { width: Math.round(width * scale), height: Math.round(height * scale) };
  return <canvas ref={canvas} {...pixels} style={{ width, height }} data-testid={testID} />;
};
