import { createSpareTask } from 'platform/spareTime/createSpareTask';

/** An interval for work that may wait until the user's scroll is over. What was due meanwhile is done once. */
export function setSpareInterval(work: () => void, ms: number): () => void {
  const task = createSpareTask(work);
  const timer = setInterval(task.plan, ms);
  return () => {
    clearInterval(timer);
    task.callOff();
  };
}
