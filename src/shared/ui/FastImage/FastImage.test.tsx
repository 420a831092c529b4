import { fireEvent } from '@testing-library/react';
import { setupNetworkListeners } from 'src/App/store/setupNetworkListeners';
import { createWalletStore } from 'src/testing/createWalletStore';
import { mountView } from 'src/testing/mountHook';
import { FastImage } from './FastImage';

const leaveAndReturn = () => {
  const visibility = jest.spyOn(document, 'visibilityState', 'get');
  for (const state of ['hidden', 'visible'] as const) {
    visibility.mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  }
};
const tell = (change: string) => window.dispatchEvent(new Event(change));

test('a remote picture that has failed gets one more try when the network or the app is back, and no other does', async () => {
  const store = createWalletStore({});
  setupNetworkListeners(store);
  const { container, act } = mountView(store, () =>
    ['lost', 'kept'].map((name) => <FastImage key={name} source={{ uri: `https://roziv/${name}.png` }} />),
  );
  const get = () => [...container.querySelectorAll('img')];
  for (const comeBack of [() => tell('online'), leaveAndReturn]) {
    const before = get();
    // The phone may tell of the gap before the picture does.
    await act(async () => tell('offline'));
    fireEvent.error(before[0]!);
    expect(get()).toEqual(before);
    await act(async () => comeBack());
    expect(get().map((picture, index) => picture === before[index])).toEqual([false, true]);
  }
});

test('what stands in for a picture stays until that has come, though the phone tells of its failure after the gap', async () => {
  const store = createWalletStore({});
  setupNetworkListeners(store);
  const source = { uri: 'https://roziv/face.png' };
  const { container, act } = mountView(store, () => <FastImage source={source} fallback="M" />);
  const get = () => [container.textContent, container.querySelector('img')] as const;
  const [, first] = get();
  for (const change of ['offline', 'online']) await act(async () => tell(change));
  fireEvent.error(first!);
  const [letter, second] = get();
  expect([letter, second !== null, second === first]).toEqual(['M', true, false]);
  fireEvent.error(second!);
  expect(get()).toEqual(['M', null]);
  await act(async () => leaveAndReturn());
  expect(get()[0]).toBe('M');
  fireEvent.load(get()[1]!);
  expect(get()[0]).toBe('');
});
