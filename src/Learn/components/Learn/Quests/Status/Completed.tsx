/*
 * Draws the pill of a completed quest, with a tick and the amount earned. Amount and currency are
 * both derived from the container by the quest rules.
 */
import { FormattedMessage } from 'react-intl';
import { Colors, Icon, IconType } from 'src/shared/design';
import { getEarnedAmount, getRewardToken } from '../../../../store/questRules';
import type { QuestContainer } from '../../../../store/records';
import { Pill } from './Pill';

const messages = {
  earned: {
    id: 'Learn.components.Learn.Quests.Status.Completed.earned',
    defaultMessage: 'Earned {amount} {currency}',
  },
};

/**
 * Border and fill are the same white, so the text and the tick both need the dark colour to be
 * seen.
 */
export const Completed = ({ container }: { container: QuestContainer }) => (
  <Pill
    colors={[Colors.white, Colors.white]}
    fill={Colors.white}
    textColor={Colors.darkBlue}
    icon={<Icon type={IconType.TICK} color={Colors.darkBlue} />}
  >
    <FormattedMessage
      {...messages.earned}
      values={{ amount: getEarnedAmount(container), currency: getRewardToken(container) }}
    />
  </Pill>
);
