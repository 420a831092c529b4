import { Colors } from 'src/shared/design';
import { TaskCard } from './TaskCard';
import type { TaskProps } from './types';

/** A task that can't be worked on now. */
export const Available = ({ index, task }: TaskProps) => (
  <TaskCard
    index={index}
    title={task.title}
    numberColor={Colors.white80}
    borderColor={Colors.white30}
    isSmall
  />
);
