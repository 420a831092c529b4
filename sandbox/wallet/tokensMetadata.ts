/*
 * Lists what the wallet can tell about its tokens: the metadata of every token contract, with NEAR
 * added at the end. Texts and icons are looked up by symbol, and the same list goes to everyone,
 * signed in or not.
 */
import { tokens } from '../chain/contracts';
import { forEveryone } from './endpoints';

/**
 * The coin of the chain itself has no token contract, so its entry goes out without a
 * `contract_address`.
 */
const NEAR = { symbol: 'NEAR', name: 'NEAR', decimals: 24 };

/**
 * The keys must match the symbols in the metadata exactly. A symbol that is not here gets an
 * undefined description, which JSON leaves out.
 */
export const descriptions: Record<string, string> = {
  ROZIV:
    'ROZIV is a token that you earn by moving. The Ravovozod app turns your steps into ROZIV, which you can keep, send to friends, grow in jars or spend on rewards.\n\nROZIV lives on NEAR and must be bridged before it can be sent to another blockchain.',
  NEAR: 'NEAR is the coin of the blockchain on which your wallet lives. It pays for transactions and for the storage that accounts take up, so it is good to keep a little of it at hand.',
  USDT: 'A stablecoin whose issuer keeps it at the worth of one US dollar.',
  USDC: 'USD Coin is a stablecoin that is worth one US dollar. On NEAR it comes in two kinds: USDC is issued there, and USDC.e was brought over from Ethereum. Before you send some, ask which kind the receiver expects.',
  'USDC.e':
    'USD Coin that was brought to NEAR from Ethereum. Each one stands for a USDC that the bridge holds there.',
  ETH: 'Ether is the coin of the Ethereum blockchain. This wallet holds it as a token on NEAR, which stands for the same amount of Ether in a bridge.',
  WBTC: 'Wrapped Bitcoin lets you hold bitcoin on another blockchain. Each one is backed by a bitcoin in custody, and follows its price.',
};

/**
 * Tells apart the two kinds of USDC; other symbols get no `multichain_description`.
 */
const origins: Record<string, string> = { USDC: 'Native on NEAR', 'USDC.e': 'Bridged to NEAR' };

export const tokensMetadata = [
  forEveryone('GET tokens_metadata.json', ({ origin }) =>
    [...tokens.map(({ accountId, metadata }) => ({ ...metadata, contract_address: accountId })), NEAR].map(
      (token) => ({
        ...token,
        icon_url: `${origin}/files/tokens/${token.symbol.toLowerCase()}.svg`,
        description: descriptions[token.symbol],
        chain: 'NEAR',
        multichain_description: origins[token.symbol],
      }),
    ),
  ),
];
