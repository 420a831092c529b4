/*
 * Holds the booster NFTs that are still to be redeemed and exchanges each for its amount of ROZIV,
 * paid to the owner.
 */
import { ensure, type Contract } from '../../chain/contract';
import { rozivToken } from '../../chain/contracts/rozivToken';

interface State {
  /** The NFTs that have not been redeemed, by their id. */
  boosters: Map<string, { owner: string; amount: bigint }>;
}

export const boosterContract = {
  accountId: 'boosters.roziv.near',
  initialState: (): State => ({ boosters: new Map() }),
  views: {},
  changes: {
    redeem({ boosters }, { token_id }: { token_id: string }, { predecessorId, call }) {
      const booster = boosters.get(token_id);
      // An unknown id gives undefined, whose owner can't equal the caller, so one check covers
      // both a missing booster and somebody else's.
      ensure(booster?.owner === predecessorId, 'The caller has no such booster');
      boosters.delete(token_id);
      const args = { receiver_id: predecessorId, amount: String(booster.amount) };
      // The token standard asks for exactly 1 yoctoNEAR with ft_transfer.
      return call(rozivToken.accountId, 'ft_transfer', args, { deposit: 1n });
    },
  },
} satisfies Contract<State>;
