import { path } from './path';

it.each(['../me', '..', '.', 'a?b#c', 'ann.near'])('keeps %j one part of the path', (name) => {
  const { pathname, search, hash } = new URL(path`users/${name}/pay`, 'https://server.example/api/');
  expect(pathname.split('/')).toEqual(['', 'api', 'users', expect.any(String), 'pay']);
  expect(search + hash).toBe('');
});
