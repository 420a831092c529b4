import { renderHook } from '@testing-library/react';

import { useLottieAnimationRef } from './useLottieAnimationRef';

const createView = () => ({ play: jest.fn(), pause: jest.fn(), resume: jest.fn(), reset: jest.fn() });

test('a view is played once when attached and reset when another takes its place', () => {
  const { result, rerender } = renderHook(() => useLottieAnimationRef());
  const { setRef, play } = result.current;
  const [first, second] = [createView(), createView()];
  play();
  setRef(first);
  rerender();
  result.current.setRef(first);
  expect(first.play).toHaveBeenCalledTimes(1);
  expect(first.reset).not.toHaveBeenCalled();

  setRef(second);
  expect(first.reset).toHaveBeenCalledTimes(1);
  play(5, 9);
  expect(second.play).toHaveBeenLastCalledWith(5, 9);
  setRef(null);
  expect(second.reset).toHaveBeenCalledTimes(1);
});
