/*
 * Draws the pill that Card falls back to when a quest has no recorded progress, with a cyan to
 * green border.
 */
import { FormattedMessage } from 'react-intl';
import { Pill } from './Pill';

const messages = {
  available: { id: 'Learn.components.Learn.Quests.Status.Available.available', defaultMessage: 'Available' },
};

export const Available = () => (
  <Pill colors={['rgb(68, 216, 239)', 'rgb(34, 250, 183)']}>
    <FormattedMessage {...messages.available} />
  </Pill>
);
