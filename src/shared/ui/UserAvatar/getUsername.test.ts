import { getUsername, type AvatarUser } from './getUsername';

it.each([
  [{ fullname: '', first_name: 'Ann', username: 'ann' }, 'Ann'],
  [{ first_name: null, username: 1234 }, '1234'],
  [{}, undefined],
])('finds in %j the name %s', (user, name) => {
  expect(getUsername(user as AvatarUser)).toBe(name);
});
