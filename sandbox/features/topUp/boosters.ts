/*
 * Follows one booster purchase per account from the offer through payment and minting to
 * redemption. The payment page reports its steps to card_orders, which sets the card's state and,
 * after a payment, the time when minting is due. No timer runs: reading the card mints the NFT
 * once that time has come, and marks the card redeemed once the contract no longer holds the
 * token. The control address sets a state directly.
 */
import { randomUUID } from 'node:crypto';
import type { BalanceBoostersOfferState, BoostersCardAnswer } from '../../../src/TopUp/store/boostersApi';
import { storedBy } from '../../chain/contract';
import { roziv, supply } from '../../chain/holdings';
import { endpoint, fields, Refusal } from '../../server/endpoint';
import { steer } from '../../server/steer';
import { forUser } from '../../wallet/endpoints';
import { accountState, type World } from '../../world/World';
import { boosterContract } from './boosterContract';

/**
 * In the units of the world's clock, since it is added to the time of the payment.
 */
const MINTING_TIME = 20_000;

interface Purchase {
  card: Pick<BoostersCardAnswer, 'roziv_amount' | 'fiat_amount' | 'state' | 'token_id'>;
  /** Proves to the payment page that the order is the server's. */
  signature: string;
  /** Set by a payment. What the control address sets stays as it is. */
  mintedAt?: number;
}

const purchases = accountState<Purchase>(() => ({
  card: { roziv_amount: 250, fiat_amount: 10, state: 'pending' },
  signature: randomUUID(),
}));

/** With "minted" the user gets the booster's NFT. */
export function setBoosterState(world: World, owner: string, state: BalanceBoostersOfferState): void {
  const purchase = purchases(world, owner);
  const card = Object.assign(purchase.card, { state });
  // Forgets a minting that was due, so that it can't later overwrite the state set here.
  purchase.mintedAt = undefined;
  if (state !== 'minted') return;
  // Each minting makes a new token, and the card points to the latest.
  const tokenId = (card.token_id = randomUUID());
  const amount = roziv.toUnits(String(card.roziv_amount));
  world.chain.change((chain) => {
    storedBy(boosterContract, chain).boosters.set(tokenId, { owner, amount });
    // redeem pays out of the contract's own ROZIV, so the contract gets the booster's amount in
    // the same change.
    supply(chain, boosterContract.accountId, amount);
  });
}

export const boosters = [
  forUser('GET balance_boosters/card', ({ world, user: { account_id }, origin }): BoostersCardAnswer => {
    // Without a payment there is no time, and Infinity is one that the clock never reaches.
    const { card, signature, mintedAt = Infinity } = purchases(world, account_id);
    // This changes the same card object that was taken out above, so the lines below see the new
    // state.
    if (mintedAt <= world.clock.now()) setBoosterState(world, account_id, 'minted');
    const unredeemed = storedBy(boosterContract, world.chain.head.state).boosters;
    // Nobody reports a redemption: it shows by the token being gone from the contract.
    if (card.state === 'minted' && !unredeemed.has(card.token_id!)) card.state = 'redeemed';
    return {
      ...card,
      partner_id: 'roziv',
      click_id: `booster-${account_id}`,
      address: account_id,
      commodity: 'USD',
      commodity_amount: card.fiat_amount,
      network: 'near',
      sc_address: boosterContract.accountId,
      sc_input_data: JSON.stringify({ receiver_id: account_id }),
      signature,
      author: 'Roziv',
      image_url: `${origin}/files/providers/booster.webp`,
      name: 'Balance Booster',
      category: '20% more ROZIV',
      header: 'One-time offer',
    };
  }),
];

/**
 * A payment leads only to "bought"; "minted" follows when the card is read after the minting time.
 */
const OUTCOMES = { placed: 'pending', paid: 'bought', declined: 'failed' } as const;

/** What the card widget's page tells its own server. */
export const cardOrders = [
  endpoint('POST card_orders', ({ world, body }) => {
    const order = fields<{ address: string; signature: string; step: keyof typeof OUTCOMES }>(
      body,
      'address',
      'signature',
      'step',
    );
    const purchase = purchases(world, order.address);
    if (order.signature !== purchase.signature) throw new Refusal(403, 'invalid_signature');
    // "failed" isn't among these, so a declined payment can be tried again.
    if (['bought', 'minted', 'redeemed'].includes(purchase.card.state))
      throw new Refusal(409, 'already_paid');
    setBoosterState(world, order.address, OUTCOMES[order.step]);
    // Has to come after setBoosterState, which clears the time. Paid at 5,000, the booster is due
    // at 25,000.
    if (order.step === 'paid') purchase.mintedAt = world.clock.now() + MINTING_TIME;
  }),
];

export const boostersControl = [
  steer(
    'PUT boosters/:account',
    `where a booster's purchase stands: {state}; minted gives the user its NFT`,
    ({ world, parts, body }) =>
      setBoosterState(world, parts.account, fields<BoostersCardAnswer>(body, 'state').state),
  ),
];
