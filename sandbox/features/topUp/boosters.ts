import { randomUUID } from 'node:crypto';
import type { BalanceBoostersOfferState, BoostersCardAnswer } from '../../../src/TopUp/store/boostersApi';
import { storedBy } from '../../chain/contract';
import { roziv, supply } from '../../chain/holdings';
import { endpoint, fields } from '../../server/endpoint';
import { forUser } from '../../wallet/endpoints';
import { accountState, type World } from '../../world/World';
import { boosterContract } from './boosterContract';

const cards = accountState<BoostersCardAnswer>(() => ({
  roziv_amount: 250,
  fiat_amount: 9.99,
  state: 'pending',
}));

/** With "minted" the user gets the booster's NFT. */
export function setBoosterState(world: World, owner: string, state: BalanceBoostersOfferState): void {
  const card = Object.assign(cards(world, owner), { state });
  if (state !== 'minted') return;
  const tokenId = (card.token_id = randomUUID());
  const amount = roziv.toUnits(String(card.roziv_amount));
  world.chain.change((chain) => {
    storedBy(boosterContract, chain).boosters.set(tokenId, { owner, amount });
    supply(chain, boosterContract.accountId, amount);
  });
}

export const boosters = [
  forUser('GET balance_boosters/card', ({ world, user }) => {
    const card = cards(world, user.account_id);
    const unredeemed = storedBy(boosterContract, world.chain.head.state).boosters;
    if (card.state === 'minted' && !unredeemed.has(card.token_id!)) card.state = 'redeemed';
    return card;
  }),
];

export const boostersControl = [
  endpoint('PUT boosters/:account', ({ world, parts, body }) =>
    setBoosterState(world, parts.account, fields<BoostersCardAnswer>(body, 'state').state),
  ),
];
