import { tokens } from '../chain/contracts';
import { forEveryone } from './endpoints';

const NEAR = { symbol: 'NEAR', name: 'NEAR', decimals: 24 };

export const tokensMetadata = [
  forEveryone('GET tokens_metadata.json', ({ origin }) =>
    [...tokens.map(({ accountId, metadata }) => ({ ...metadata, contract_address: accountId })), NEAR].map(
      (token) => ({
        ...token,
        icon_url: `${origin}/files/tokens/${token.symbol.toLowerCase()}.svg`,
      }),
    ),
  ),
];
