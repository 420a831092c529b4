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

  // As the screen does: the popup keeps the try of the moment at which it came.
  let tryAgain: (() => void) | undefined;
  const { result, act, waitFor } = mountHook(store, () => {
    const invitation = useInvitation({ token }, () => (tryAgain = invitation.load));
    return invitation;
  });
  await waitFor(() => expect(tryAgain).toBeDefined());
  act(() => tryAgain!());
  await waitFor(() => expect(result.current.challenge).toMatchObject({ id }));
  expect(await control('GET requests?match=POST%20/hero/api/v1/challenge_invitations')).toHaveLength(1);
  sandbox.close();
});
