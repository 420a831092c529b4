import { createApiThunk } from 'src/shared/api/apiThunk';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';

/** The user has seen that minting was paused. */
export const setMintingPausesAcknowledge = createApiThunk(
  'api/mintingPausesAcknowledge',
  async ({ id }: { id: string }) => {
    await httpClient.post(path`/api/v1/minting_pauses/${id}/acknowledge.json`);
  },
);
