/*
 * Runs the invitation hook against a sandbox whose first answer for the battle is an error. A
 * retry must reach the battle without registering the invitation twice, and a later mount with the
 * same token, once the battle is accepted, must call the follow callback instead of offering the
 * battle.
 */
import { mountHook } from 'src/testing/mountHook';
import { startWallet } from 'src/testing/startWallet';
import { useInvitation } from './useInvitation';

const ACCOUNT = 'sandy.roziv.near';

it('registers an invitation once, though its battle can only be read at the second try', async () => {
  const { sandbox, store, control } = await startWallet();
  await control(`PATCH players/${ACCOUNT}`, { onboarding_step: 'completed' });
  await control('PATCH flags', { feature_nft_friends_battles: true });
  const { id, token } = await control<{ id: string; token: string }>(`POST invitations/${ACCOUNT}/noah`, {});
  await control('POST answers', { match: `challenges/${id}`, status: 500 });

  const follow = jest.fn();
  // The popup keeps the try of the moment at which it came, as on the screen.
  let tryAgain: (() => void) | undefined;
  const { result, act, waitFor } = mountHook(store, () => {
    // Keeps the load function of an earlier render, so the retry works only if the registration is
    // found in a ref and not in that render's state.
    const invitation = useInvitation({ token }, () => (tryAgain = invitation.load), follow);
    return invitation;
  });
  await waitFor(() => expect(tryAgain).toBeDefined());
  act(() => tryAgain!());
  await waitFor(() => expect(result.current.challenge).toMatchObject({ id }));
  // One request in total covers both tries.
  expect(await control('GET requests?match=POST%20/hero/api/v1/challenge_invitations')).toHaveLength(1);

  // Whoever follows the link again, after a restart say, has accepted it.
  const { getLegsList, acceptChallenge } = await import('../store/heroRequests');
  const [legs] = await store.dispatch(getLegsList()).unwrap();
  const { invitation } = result.current;
  await store.dispatch(acceptChallenge({ invitationId: invitation!.id, legsId: legs!.id })).unwrap();
  // A new mount starts with an empty ref and registers the token anew; the player is now among the
  // battle's racers.
  const again = mountHook(store, () => useInvitation({ token }, jest.fn(), follow));
  await again.waitFor(() =>
    expect(follow).toHaveBeenCalledWith(expect.objectContaining({ id: invitation!.id })),
  );
  expect(again.result.current.challenge).toBeUndefined();
  sandbox.close();
});
