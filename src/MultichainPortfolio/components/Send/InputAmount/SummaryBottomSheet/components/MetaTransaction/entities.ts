/*
 * Turns an order, which is an amount of a token on one network and its recipient, into the entity
 * that is sent to the relayer. There is a builder for each kind of transfer, and they share one
 * conversion of the amount.
 */
import type { Entity } from 'src/shared/relayer/entityTypes';
import { getTokenAmount } from 'src/utils/amounts';
import { toWireAmount, type Tokens } from 'src/utils/decimal';
import type { NetworkTokenRecord } from '../../../../../../store/records';

export interface Order {
  token: NetworkTokenRecord;
  amount: Tokens;
  address: string;
}

/**
 * The decimals belong to the token on the order's network, so the same amount may give other units
 * elsewhere.
 */
export const getUnits = ({ token, amount }: Order) => toWireAmount(getTokenAmount(amount, token.decimals));

/** What the relayer calls the contract of the network's own coin, which has none. */
const NEAR_COIN = 'near';

export const toNep141Entity = (order: Order): Entity => ({
  type: 'nep141_transfer',
  receiver_id: order.token.address || NEAR_COIN,
  nep141_receiver_id: order.address,
  nep141_amount: getUnits(order),
});

/**
 * The contract goes into the plain address field here, and the recipient into one of its own.
 */
export const toErc20Entity = (order: Order): Entity => ({
  type: 'multichain/evm/erc20_transfer_request',
  network_id: order.token.network_id,
  to: order.token.address,
  erc20_transfer_to: order.address,
  erc20_transfer_value: getUnits(order),
});

/**
 * With no contract in between, the plain address field holds the recipient.
 */
export const toEvmEntity = (order: Order): Entity => ({
  type: 'multichain/evm/transfer_request',
  network_id: order.token.network_id,
  to: order.address,
  value: getUnits(order),
});
