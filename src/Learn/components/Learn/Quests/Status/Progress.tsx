/*
 * Chooses between the in-progress and the expired pill for an active quest, by the seconds left.
 * The hook stands first in the condition so that it runs on each render. The second check keeps a
 * quest without an expiration in progress, even if its seconds come out as 0 or less.
 */
import { FormattedMessage } from 'react-intl';
import { useQuestSecondsLeft } from '../../../../hooks/useQuestSecondsLeft';
import { isQuestHasExpiration } from '../../../../store/questRules';
import type { QuestContainer } from '../../../../store/records';
import { Expired } from './Expired';
import { Pill } from './Pill';

const messages = {
  inProgress: {
    id: 'Learn.components.Learn.Quests.Status.Progress.inProgress',
    defaultMessage: 'In progress',
  },
};

/** A quest whose time runs out has expired before the server says so. */
export const Progress = ({ container }: { container: QuestContainer }) =>
  useQuestSecondsLeft(container) <= 0 && isQuestHasExpiration(container) ? (
    <Expired />
  ) : (
    <Pill colors={['rgb(184, 31, 255)', 'rgb(255, 41, 105)']}>
      <FormattedMessage {...messages.inProgress} />
    </Pill>
  );
