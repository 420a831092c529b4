import type { DemographicData } from '../../src/shared/api/appApi';
import { fields } from '../server/endpoint';
import { accountState } from '../world/World';
import { forUser } from './endpoints';

const answers = accountState<{ given: DemographicData | null }>(() => ({ given: null }));

export const demographics = [
  forUser('GET demographics/me.json', ({ world, user }) => answers(world, user.account_id).given),

  forUser('PUT demographics/me.json', ({ world, user, body }) => {
    answers(world, user.account_id).given = fields<DemographicData>(
      body,
      'age_group',
      'gender_group',
      'education_group',
    );
  }),
];
