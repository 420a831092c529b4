import { createHash } from 'node:crypto';
import type { ChainKeyTokenRecord } from '../../../src/MultichainPortfolio/store/records';
import { ensure, storedBy, type CallContext, type Contract } from '../../chain/contract';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { worldState, type World } from '../../world/World';

/** What the holder of a chain-key token has signed for a network. */
export interface SignedTransfer {
  tokenId: string;
  networkId: string;
  /** The address of the token's contract; empty for the network's own coin. */
  contract: string;
  to: string;
  value: string;
  at: number;
}

interface State {
  /** By their id. */
  tokens: Map<string, { owner: string; mintedAt: number }>;
  signed: SignedTransfer[];
}

const mint = ({ tokens }: State, owner: string, mintedAt: number): string => {
  const id = `${owner}:${tokens.size + 1}`;
  tokens.set(id, { owner, mintedAt });
  return id;
};

interface TokenTransfer {
  receiver_id: string;
  token_id: string;
}

function give({ tokens }: State, { receiver_id, token_id }: TokenTransfer, owner: string): void {
  const token = tokens.get(token_id);
  ensure(token?.owner === owner, 'Sender not the owner');
  token.owner = receiver_id;
}

const TESTNET_ADDRESS = 'chain-key-token.roziv.testnet';

/** Its tokens control addresses on EVM networks: whoever holds one signs for its address. */
export const chainKeyContract = {
  accountId: 'multichain-keys.roziv',
  initialState: (): State => ({ tokens: new Map(), signed: [] }),
  views: {},
  changes: {
    mint: (state, _args: object, { predecessorId, now }: CallContext) => mint(state, predecessorId, now),

    nft_transfer(state, args: TokenTransfer, { predecessorId, deposit }: CallContext) {
      ensure(deposit === 1n, 'Requires attached deposit of exactly 1 yoctoNEAR');
      give(state, args, predecessorId);
    },

    transfer_for(state, { owner, ...args }: TokenTransfer & { owner: string }, context: CallContext) {
      ensure(context.predecessorId === TESTNET_ADDRESS, 'Only for the other address');
      give(state, args, owner);
    },

    sign_transfer(
      { tokens, signed },
      transfer: Omit<SignedTransfer, 'at'>,
      { predecessorId, now }: CallContext,
    ) {
      ensure(tokens.get(transfer.tokenId)?.owner === predecessorId, 'Sender not the owner');
      signed.push({ ...transfer, at: now });
    },
  },
} satisfies Contract<State>;

/** Both networks show one chain, but the app knows the contract by another address on each. */
export const testnetChainKeyContract = {
  accountId: TESTNET_ADDRESS,
  initialState: () => ({}),
  views: {},
  changes: {
    nft_transfer: (_state: object, args: TokenTransfer, { predecessorId, call }: CallContext) =>
      call(chainKeyContract.accountId, 'transfer_for', { ...args, owner: predecessorId }),
  },
} satisfies Contract<object>;

interface Settings {
  /** How long after the making of a token the server names its address. */
  addressDelayMs: number;
  /** How long a transfer is on its way. */
  arrivalMs: number;
}

export const settings = worldState<Settings>(() => ({ addressDelayMs: 6000, arrivalMs: 4000 }));

export const addressOf = (tokenId: string) =>
  `0x${createHash('sha256').update(tokenId).digest('hex').slice(0, 40)}`;

/** The user's chain-key tokens. One that is new has no address yet. */
export const chainKeyTokensOf = (world: World, accountId: string): ChainKeyTokenRecord[] =>
  [...storedBy(chainKeyContract, world.chain.head.state).tokens]
    .filter(([, { owner }]) => owner === accountId)
    .map(([token_id, { mintedAt }]) => ({
      token_id,
      evm_address:
        world.clock.now() >= mintedAt + settings(world).addressDelayMs ? addressOf(token_id) : undefined,
    }));

export const chainKeyEndpoints = [
  forUser('GET multichain/chain_key_tokens.json', ({ world, user }) => ({
    chain_key_tokens: chainKeyTokensOf(world, user.account_id),
  })),
];

export const chainKeyControl = [
  steer(
    'PATCH multichain',
    'how long a new EVM address takes, and a transfer on an EVM network: {addressDelayMs?, arrivalMs?}',
    ({ world, body }) => Object.assign(settings(world), body),
  ),
  steer(
    'POST chain_keys/:account',
    'a chain-key token for a user, as if the networks had been activated long ago; answers with its EVM address',
    ({ world, parts }) => {
      let id = '';
      world.chain.change((state) => {
        id = mint(storedBy(chainKeyContract, state), parts.account, 0);
      });
      return { evm_address: addressOf(id) };
    },
  ),
];
