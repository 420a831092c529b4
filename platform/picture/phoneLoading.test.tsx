import { render } from '@testing-library/react';
import { Picture } from './index.native';
import type { PictureProps } from './types';

const mockView: Pick<PictureProps, 'onLoadStart' | 'onLoadEnd' | 'onError'> = {};
jest.mock('react-native-web/dist/exports/Image', () => ({
  __esModule: true,
  default({ onLoadStart, onLoadEnd, onError }: PictureProps) {
    Object.assign(mockView, { onLoadStart, onLoadEnd, onError });
    return null;
  },
}));

test('no picture begins to load after it has come, and no load lasts for ever', () => {
  const events: string[] = [];
  const draw = (uri: string) => (
    <Picture source={{ uri }} onLoadStart={() => events.push('start')} onLoadEnd={() => events.push('end')} />
  );
  const { rerender } = render(draw('legs.webp'));
  // As an iPhone's view does with a picture that was there before it.
  mockView.onLoadEnd?.();
  mockView.onLoadStart?.();
  expect(events.splice(0)).toEqual(['end']);

  rerender(draw('others.webp'));
  mockView.onLoadStart?.();
  // Android's view says no more than that of one that can't be had.
  mockView.onError?.();
  expect(events).toEqual(['start', 'end']);
});
