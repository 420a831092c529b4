import { join } from 'node:path';
import { root, run } from './run.mjs';

/**
 * Bundles a project of ours for a platform. Half of the processor's cores are left to what runs beside it.
 *
 * @param {'web' | 'android' | 'ios'} platform
 * @param {string} folder Where the files go.
 * @param {{ env?: Record<string, string | undefined>, project?: string, flags?: string[] }} [options]
 */
export const exportApp = (platform, folder, { env, project = '.', flags = [] } = {}) =>
  run(
    [
      'expo',
      'export',
      `--platform=${platform}`,
      `--output-dir=${join(root, folder)}`,
      '--max-workers=4',
      ...flags,
    ],
    {
      env,
      cwd: join(root, project),
    },
  );
