/*
 * Draws a plain pill for a quest that failed, or for an active one whose time is up. It needs no
 * data.
 */
import { FormattedMessage } from 'react-intl';
import { Colors } from 'src/shared/design';
import { Pill } from './Pill';

const messages = {
  expired: { id: 'Learn.components.Learn.Quests.Status.Expired.expired', defaultMessage: 'Expired' },
};

export const Expired = () => (
  <Pill colors={[Colors.lightPurple60, Colors.lightPurple60]} fill={Colors.lightPurple60}>
    <FormattedMessage {...messages.expired} />
  </Pill>
);
