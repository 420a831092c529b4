import { act, render, waitFor } from '@testing-library/react';

import { Animation } from './index.native';
import type { AnimationDocument } from './types';

const mockPlay = jest.fn();
const mockDownload = jest.fn();

jest.mock('expo-asset', () => ({
  Asset: class {
    static fromModule() {
      return { uri: 'assets_coin', localUri: 'assets_coin', downloaded: true };
    }
    downloadAsync = mockDownload;
  },
}));
jest.mock('lottie-react-native', () => ({
  __esModule: true,
  default: class extends jest.requireActual<typeof import('react')>('react').Component {
    play = mockPlay;
    render = () => null;
  },
}));

const document: AnimationDocument = {
  v: '5.7.4',
  nm: 'coin',
  fr: 10,
  ip: 0,
  op: 50,
  w: 10,
  h: 10,
  assets: [{ id: 'coin', w: 10, h: 10, u: 'coins/', p: 'coin.webp', e: 0 }],
  layers: [],
};
const folder = { 'coin.webp': 1 };
const images = () => Promise.resolve(folder);

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

test('a play goes on when its pictures come late, and the next view has them at once', async () => {
  jest.useFakeTimers();
  let arrive = (_: { uri: string }) => {};
  mockDownload.mockImplementation(() => new Promise((resolve) => (arrive = resolve)));

  const { unmount } = render(<Animation source={document} images={images} autoPlay />);
  await pass(1000);
  expect(mockPlay.mock.calls).toEqual([[0, 49]]);
  arrive({ uri: 'data:,coin' });
  jest.useRealTimers();
  await waitFor(() =>
    expect(mockPlay.mock.calls).toEqual([
      [0, 49],
      [0, 49],
    ]),
  );
  unmount();

  render(<Animation source={document} images={images} autoPlay />);
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(mockPlay).toHaveBeenCalledTimes(3);
  expect(mockDownload).toHaveBeenCalledTimes(1);
});
