import { availableParallelism } from 'node:os';
import { stripVTControlCharacters } from 'node:util';

/**
 * @typedef {object} Step
 * @property {string} name
 * @property {number} cores How many processor cores the step keeps busy.
 * @property {string} [after] The step whose result this one needs.
 * @property {() => Promise<unknown>} run
 */

/**
 * Runs steps side by side, as many as the machine has cores for. Prints a line for each, and what a failing
 * one has to say. Resolves with the names of those that failed or could not start.
 *
 * @param {Step[]} steps
 * @returns {Promise<string[]>}
 */
export async function runSteps(steps) {
  const waiting = new Set(steps);
  const running = new Map();
  const failed = [];
  let freeCores = availableParallelism();

  const isReady = ({ after }) => ![...waiting, ...running.keys()].some(({ name }) => name === after);
  const start = async (step) => {
    const begun = Date.now();
    const report = (result) =>
      console.log(`${result.padEnd(7)}${step.name.padEnd(13)}${((Date.now() - begun) / 1000).toFixed(1)} s`);
    try {
      await step.run();
      report('ok');
    } catch (error) {
      failed.push(step.name);
      report('FAILED');
      const log = error instanceof Error ? error.message.trim() : String(error);
      console.log(`\n${process.stdout.isTTY ? log : stripVTControlCharacters(log)}\n`);
    }
    running.delete(step);
    freeCores += step.cores;
  };

  while (waiting.size > 0 || running.size > 0) {
    for (const step of [...waiting].filter(isReady)) {
      if (failed.includes(step.after)) {
        waiting.delete(step);
        failed.push(step.name);
        console.log(`NOT RUN ${step.name}: it needs ${step.after}`);
      } else if (step.cores <= freeCores || running.size === 0) {
        waiting.delete(step);
        freeCores -= step.cores;
        running.set(step, start(step));
      }
    }
    await Promise.race(running.values());
  }
  return failed;
}
