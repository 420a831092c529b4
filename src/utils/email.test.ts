/*
 * Runs both address checks over lists of samples and compares what passes.
 */
import { isPrivateRelay, isValidEmail } from './email';

it('tells addresses from slips of the finger', () => {
  const good = ['a@b.co', 'first.last+tag@mail.example.org', 'jörg@bücher.de', "o'neil@x.ie"];
  const bad = ['', 'a@b', 'a b@c.de', 'a@c.de ', 'a@@c.de', 'a..b@c.de', 'a@c..de', 'a@b.de,c@d.de', '@c.de'];
  expect([...good, ...bad].filter(isValidEmail)).toEqual(good);
});

it('knows a relay address by its whole domain', () => {
  const addresses = [
    'x1@PrivateRelay.appleid.com',
    'x1@privaterelay.appleid.com.example',
    'privaterelay@b.co',
  ];
  // The domain matches in any letter case but must end the text, so a longer host that begins with
  // it fails.
  expect(addresses.map(isPrivateRelay)).toEqual([true, false, false]);
});
