/*
 * Shows a task in muted text with its reward in green at the end of the row. List also uses it for
 * the open tasks of a completed quest.
 */
import { FormattedMessage } from 'react-intl';
import { Colors, TextStyles } from 'src/shared/design';
import { getTaskReward } from '../../../store/questRules';
import { TaskCard } from './TaskCard';
import type { PaidTaskProps } from './types';

const messages = {
  amount: {
    id: 'Learn.components.Quest.Tasks.Completed.amount',
    defaultMessage: '+{amount, number, ::.##} {currency}',
  },
};

/**
 * The reward depends on whether hints were used. Number turns it into what the number format
 * needs, so 1.5 reads +1.5 before the currency.
 */
export const Completed = ({ index, task, reduced, currency }: PaidTaskProps) => (
  <TaskCard
    index={index}
    title={task.title}
    numberColor={Colors.white60}
    titleColor={Colors.white60}
    borderColor="rgba(90, 234, 178, 0.3)"
    end={
      <TextStyles.CalloutL style={{ color: 'rgb(90, 234, 178)' }}>
        <FormattedMessage
          {...messages.amount}
          values={{ amount: Number(getTaskReward(task, reduced)), currency }}
        />
      </TextStyles.CalloutL>
    }
  />
);
