import { Linking } from 'react-native';
import { links } from './index.native';

test('a link into the app itself goes there without leaving it, any other to the system', async () => {
  const openInSystem = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const listener = jest.fn();
  const stop = links.subscribe(listener);

  const own = ['roziv:///grow/home', 'https://app.roziv.example/grow/home'];
  for (const url of own) await links.open(url);
  expect(listener.mock.calls.flat()).toEqual(own);
  expect(openInSystem).not.toHaveBeenCalled();

  const other = 'https://app.roziv.example.org/';
  await links.open(other);
  expect(openInSystem.mock.calls).toEqual([[other]]);

  stop();
  await links.open(own[0]!);
  expect(listener).toHaveBeenCalledTimes(2);
});
