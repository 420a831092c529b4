import './canvasForTests';
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { Animation } from '.';
import type { AnimationDocument, AnimationHandle, AnimationProps } from './types';

// Two seconds, from frame 10 to frame 110.
const document: AnimationDocument = {
  v: '5.7.4',
  nm: 'wave',
  fr: 50,
  ip: 10,
  op: 110,
  w: 10,
  h: 10,
  assets: [],
  layers: [],
};

const onFinish = jest.fn();
const handle = createRef<AnimationHandle>();

const show = (props: Partial<AnimationProps> = {}) =>
  render(<Animation testID="wave" source={document} ref={handle} onFinish={onFinish} {...props} />);
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const facts = () => Object.fromEntries(Object.entries(screen.getByTestId('wave').dataset));

beforeEach(() => {
  jest.useFakeTimers();
  onFinish.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a single play runs from the in-point, holds its last frame and reports its end once', async () => {
  show({ autoPlay: true });
  await pass(1000);
  expect(facts()).toMatchObject({ animation: 'wave', state: 'playing', frame: '59' });
  expect(onFinish).not.toHaveBeenCalled();
  await pass(5000);
  expect(facts()).toMatchObject({ state: 'finished', frame: '109' });
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('a hidden tab, where nothing is drawn, still reports the end on time', async () => {
  jest.spyOn(window, 'requestAnimationFrame').mockReturnValue(0);
  show({ autoPlay: true, speed: 2 });
  await pass(999);
  expect(onFinish).not.toHaveBeenCalled();
  await pass(1);
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('a document or picture that cannot be loaded does not swallow the end, nor counts as drawn', async () => {
  const missing = () => Promise.reject(new Error('offline'));
  const never = () => new Promise<never>(() => undefined);
  const onDrawn = jest.fn();
  const { unmount } = show({ autoPlay: true, source: missing, onDrawn });
  await pass(0);
  await pass(0);
  expect(onFinish).toHaveBeenCalledTimes(1);
  expect(onDrawn).not.toHaveBeenCalled();
  unmount();

  show({ autoPlay: true, images: never, onDrawn });
  await pass(1000);
  await pass(2000);
  expect(onFinish).toHaveBeenCalledTimes(2);
  expect(onDrawn).toHaveBeenCalledTimes(1);
});

test('a reset, a pause, a removal and a repeating view report no end', async () => {
  const { unmount } = show({ autoPlay: true });
  await pass(500);
  act(() => handle.current?.reset());
  await pass(5000);
  expect(facts()).toMatchObject({ state: 'paused', frame: '10' });
  act(() => handle.current?.play());
  await pass(500);
  act(() => handle.current?.pause());
  await pass(5000);
  expect(facts()).toMatchObject({ state: 'paused', frame: '35' });
  act(() => handle.current?.resume());
  await pass(500);
  unmount();
  await pass(5000);
  show({ autoPlay: true, loop: true });
  await pass(2500);
  expect(facts()).toMatchObject({ state: 'playing', frame: '34' });
  expect(onFinish).not.toHaveBeenCalled();
});

test('a command given before the document has arrived waits for it', async () => {
  let arrive = (_: AnimationDocument) => {};
  const source = () => new Promise<AnimationDocument>((resolve) => (arrive = resolve));
  show({ source });
  await pass(0);
  act(() => handle.current?.play(20, 70));
  arrive(document);
  await pass(0);
  await pass(500);
  expect(facts()).toMatchObject({ state: 'playing', frame: '44' });
  await pass(600);
  expect(facts()).toMatchObject({ state: 'finished', frame: '69' });
});
