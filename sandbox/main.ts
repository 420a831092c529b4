/*
 * Starts the sandbox from the command line, on port 4000 unless told otherwise, and prints its
 * address and the demo phrase.
 */
import { parseArgs } from 'node:util';
import { demoWallet } from './createWorld';
import { startSandbox } from './startSandbox';

async function main(): Promise<void> {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4000' },
      app: { type: 'string' },
      e2e: { type: 'boolean', default: false },
      internal: { type: 'boolean', default: false },
    },
  });
  const { url } = await startSandbox({
    port: Number(values.port),
    appDirectory: values.app,
    settings: { isE2E: values.e2e, isInternal: values.internal, hasCompanionApp: true, hasAds: true },
  });
  console.log(`Sandbox: ${url}\nDemo phrase: ${demoWallet.phrase}`);
}

// Bad options land here too, since parseArgs throws inside the async function and so rejects its
// promise.
main().catch((error: Error) => {
  console.error(error.message);
  process.exitCode = 1;
});
