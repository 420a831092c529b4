/*
 * Holds rewards in the chain's state and pays several of them in one transfer. The memo carries
 * the choice: payoutMemo writes the ids into it, the token contract hands it to `pay_rewards`, and
 * rewardIdsIn reads them back.
 */
import { ensure, type CallContext, type Contract } from '../../chain/contract';
import { PAYOUTS_ACCOUNT, rozivToken } from '../../chain/contracts/rozivToken';

export interface HeldReward {
  id: number;
  owner: string;
  cause: string;
  amount: bigint;
  isPaid: boolean;
}

interface PayoutsState {
  rewards: HeldReward[];
}

const MEMO_PREFIX = 'kv:btc:';

/** Names the rewards that one claim pays out. */
export const payoutMemo = (rewards: HeldReward[]) => `${MEMO_PREFIX}${rewards.map(({ id }) => id).join()}`;

/**
 * Cuts the prefix off by its length and gives the ids as texts: rewards 2 and 5 travel as
 * `kv:btc:2,5` and come back as `'2'` and `'5'`.
 */
export const rewardIdsIn = (memo: string) => memo.slice(MEMO_PREFIX.length).split(',');

/** Holds what people have earned by learning and playing, until they ask the token for it. */
export const payoutsContract = {
  accountId: PAYOUTS_ACCOUNT,
  initialState: (): PayoutsState => ({ rewards: [] }),
  views: {},
  changes: {
    pay_rewards({ rewards }: PayoutsState, args: { owner: string; memo: string }, context: CallContext) {
      ensure(context.predecessorId === rozivToken.accountId, 'Only the token asks for payouts');
      let amount = 0n;
      for (const id of rewardIdsIn(args.memo)) {
        // Ids are compared as texts, as the memo has them. The owner must match too, so nobody is
        // paid a reward of somebody else by naming its id.
        const reward = rewards.find((held) => String(held.id) === id && held.owner === args.owner);
        ensure(reward && !reward.isPaid, `Reward ${id} is not owed`);
        // Marked inside the loop, so an id that stands twice in one memo fails the second time
        // instead of being added twice.
        reward.isPaid = true;
        amount += reward.amount;
      }
      const transfer = { receiver_id: args.owner, amount: String(amount), memo: args.memo };
      // The token standard asks for exactly one yoctoNEAR with `ft_transfer`.
      return context.call(rozivToken.accountId, 'ft_transfer', transfer, { deposit: 1n });
    },
  },
} satisfies Contract<PayoutsState>;
