import { createChainThunk } from 'src/shared/chain/chainThunk';
import { getNetworkString } from 'src/shared/chain/network';
import { feature_booster_contract } from '../flags';

/** Turns a booster's NFT into the tokens that it stands for. */
export const redeem = createChainThunk(
  'chain/booster/redeem',
  async (account, { tokenId }: { tokenId: string }, { state }) => {
    await account.signAndSendTransaction({
      receiverId: feature_booster_contract.select(state)[getNetworkString(state)],
      calls: [{ methodName: 'redeem', args: { token_id: tokenId }, gas: 30 }],
    });
  },
);
