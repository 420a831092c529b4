import { AppRegistry, Linking } from 'react-native';
import { registerApp } from '../appRegistry/index.native';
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

test('each launch of the app has its own first link, and keeps it', async () => {
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  registerApp('roziv-wallet', () => () => null);
  const launch = register.mock.calls[0]![1];
  const read = jest.spyOn(Linking, 'getInitialURL');

  for (const url of ['roziv://profile', null, 'roziv://votes']) {
    read.mockResolvedValueOnce(url).mockResolvedValueOnce('roziv://later');
    launch();
    expect([await links.getInitialURL(), await links.getInitialURL()]).toEqual([url, url]);
    read.mockReset();
  }
});
