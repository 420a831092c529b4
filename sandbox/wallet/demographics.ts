/*
 * Keeps the questionnaire answers of each account and pays 0.5 Roziv for the first ones. A GET
 * returns what is stored, null before any answers. A PUT replaces the stored answers, and pays
 * only if there were none before, so a second PUT changes them for free.
 */
import type { DemographicData } from '../../src/shared/api/appApi';
import { rozivToken } from '../chain/contracts/rozivToken';
import { roziv, supply } from '../chain/holdings';
import { sendAs, serviceAccounts } from '../chain/serviceAccounts';
import { ftTransfer } from '../relayer/operations';
import { fields } from '../server/endpoint';
import { accountState, type World } from '../world/World';
import { forUser } from './endpoints';

const answers = accountState<{ given: DemographicData | null }>(() => ({ given: null }));

const REWARD = roziv.toUnits('0.5');

function payReward({ chain }: World, accountId: string): void {
  chain.change((state) => {
    // Supplies the paying account with the very sum that it is about to send.
    supply(state, serviceAccounts.polls, REWARD);
    // Registers whoever has never held a Roziv.
    supply(state, accountId, 0n);
  });
  const payment = ftTransfer({ receiver_id: accountId, amount: String(REWARD) });
  sendAs(chain, serviceAccounts.polls, rozivToken.accountId, [payment]);
}

export const demographics = [
  forUser('GET demographics/me.json', ({ world, user }) => answers(world, user.account_id).given),

  forUser('PUT demographics/me.json', ({ world, user, body }) => {
    const mine = answers(world, user.account_id);
    const given = fields<DemographicData>(body, 'age_group', 'gender_group', 'education_group');
    // Must come before the assignment below: a stored answer is the mark that the reward was paid.
    if (!mine.given) payReward(world, user.account_id);
    mine.given = given;
  }),
];
