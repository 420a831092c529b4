/*
 * Tests that a log-out empties the picture cache and that a download it overtakes isn't kept.
 */
import { runResetHandlers } from 'src/shared/store/resetHandlers';
import { cacheLegsNftImages, getCachedLegsNftImage } from './legsImages';
import type { Legs } from './records';

const legs = ['one', 'two'].map((url) => ({ url }) as Legs);
const getHeld = () => legs.map(({ url }) => getCachedLegsNftImage(url));
const logOut = () => runResetHandlers(jest.fn());

it('leaves no picture behind after a log-out, not even one that was still on its way', async () => {
  // Builds a new Response for each call, because a body can be read just once.
  const fetching = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() => Promise.resolve(new Response('legs')));
  await cacheLegsNftImages(legs);
  expect(getHeld()).toEqual(['bGVncw==', 'bGVncw==']);
  logOut();
  expect(getHeld()).toEqual([undefined, undefined]);

  // Not awaited: the log-out has to fall between the start of the fetch and its answer.
  const caching = cacheLegsNftImages(legs);
  logOut();
  await caching;
  expect(getHeld()).toEqual([undefined, undefined]);
  fetching.mockRestore();
});
