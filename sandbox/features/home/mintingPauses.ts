/*
 * Acknowledging a minting pause deletes it from the user, so a second call with the same id gets a
 * 404.
 */
import { Refusal } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';

export const mintingPauses = [
  forUser('POST minting_pauses/:id/acknowledge.json', ({ user, parts }) => {
    // A user without a pause ends up here too, since undefined never equals the id in the path.
    if (user.ravovozod_user?.minting_pause?.id !== parts.id)
      throw new Refusal(404, 'minting_pause_not_found');
    delete user.ravovozod_user.minting_pause;
  }),
];
