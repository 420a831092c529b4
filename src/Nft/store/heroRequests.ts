import { createApiThunk } from 'src/shared/api/apiThunk';
import type { Envelope } from 'src/shared/api/envelope';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { HERO_BASE_URL } from './heroApi';
import type { NftCollection, Player } from './records';

/** Refused with the status 404 for a user who has never played. */
export const getPlayer = createApiThunk(
  'api/getPlayer',
  async () => (await httpClient.get<Envelope<Player>>(HERO_BASE_URL + path`player`)).data.data,
);

/** From the wallet server, unlike the game's own requests. */
export const getNfts = createApiThunk(
  'api/getNfts',
  async () => (await httpClient.get<Envelope<NftCollection[]>>(path`/api/v1/nfts.json`)).data.data,
);
