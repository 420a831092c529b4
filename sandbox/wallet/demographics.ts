import type { DemographicData } from '../../src/shared/api/appApi';
import { fields } from '../server/endpoint';
import { accountState } from '../world/World';
import { forUser } from './endpoints';

const answers = accountState<Partial<DemographicData>>(() => ({}));

export const demographics = [
  forUser('GET demographics/me.json', ({ world, user }) => answers(world, user.account_id)),

  forUser('PUT demographics/me.json', ({ world, user, body }) => {
    const given = fields<DemographicData>(body, 'age_group', 'gender_group', 'education_group');
    Object.assign(answers(world, user.account_id), given);
  }),
];
