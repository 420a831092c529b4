import type { TaskContainer } from '../../../store/records';

export interface TaskProps {
  /** Counted from 1. */
  index: number;
  task: TaskContainer['task'];
}

export interface PaidTaskProps extends TaskProps {
  /** The hints were seen. */
  reduced: boolean;
  currency?: string;
}
