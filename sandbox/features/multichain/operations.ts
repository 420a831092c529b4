/*
 * Turns orders for EVM transfers into NEAR transactions that call the chain key contract. The
 * handlers for the native coin and for ERC-20 tokens only rename their fields and hand over to
 * signTransfer, which checks them against the simulated world and either refuses with a 422 or
 * returns a single call. Minting a chain key skips those checks, and no transfer gets through
 * before the user has a key with an EVM address.
 */
import { actions } from 'near-api-js';
import { TERA } from '../../chain/contract';
import { transaction, type Operations, type Order } from '../../relayer/operations';
import { fields, Refusal } from '../../server/endpoint';
import { chainKeyContract, chainKeyTokensOf, type SignedTransfer } from './chainKeys';
import { evmBalance } from './evmLedger';
import { evmTokens } from './networks';

/** One transaction on NEAR, by which the user's chain key signs the transfer. */
function signTransfer(
  { world, user }: Order,
  transfer: Pick<SignedTransfer, 'networkId' | 'contract' | 'to' | 'value'>,
) {
  // The first key with an EVM address has to pay as well as sign; the balance of further keys
  // isn't looked at.
  const key = chainKeyTokensOf(world, user.account_id).find(({ evm_address }) => evm_address);
  if (!key?.evm_address) throw new Refusal(422, 'no_evm_address');
  // Addresses are compared as text, so a contract in another letter case counts as unknown.
  const isKnown = evmTokens.some(
    ({ network_id, address }) => network_id === transfer.networkId && address === transfer.contract,
  );
  if (!isKnown) throw new Refusal(422, 'unknown_token');
  if (!/^0x[0-9a-fA-F]{40}$/.test(transfer.to)) throw new Refusal(422, 'invalid_receiver');
  // Base units without sign, leading zero or fraction: '10' passes, '0' and '007' don't. BigInt
  // below would throw a SyntaxError on text such as '1.5'.
  if (!/^[1-9]\d*$/.test(transfer.value)) throw new Refusal(422, 'invalid_amount');
  if (evmBalance(world, transfer, key.evm_address) < BigInt(transfer.value))
    throw new Refusal(422, 'insufficient_balance');
  const args = { tokenId: key.token_id, ...transfer };
  return [
    transaction(chainKeyContract.accountId, actions.functionCall('sign_transfer', args, 100n * TERA, 0n)),
  ];
}

export const operations: Operations = {
  'multichain/chain_key_token_setup': () => [
    transaction(chainKeyContract.accountId, actions.functionCall('mint', {}, 100n * TERA, 0n)),
  ],

  'multichain/evm/transfer_request'(order) {
    const { network_id, to, value } = fields<typeof order.entity>(order.entity, 'network_id', 'to', 'value');
    return signTransfer(order, { networkId: network_id, contract: '', to, value });
  },

  'multichain/evm/erc20_transfer_request'(order) {
    const entity = fields<typeof order.entity>(
      order.entity,
      'network_id',
      'to',
      'erc20_transfer_to',
      'erc20_transfer_value',
    );
    // In an ERC-20 order `to` is the token's contract, and the receiver has a field of its own.
    return signTransfer(order, {
      networkId: entity.network_id,
      contract: entity.to,
      to: entity.erc20_transfer_to,
      value: entity.erc20_transfer_value,
    });
  },
};
