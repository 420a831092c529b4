import { parseArgs } from 'node:util';
import { demoWallet } from './createWorld';
import { startSandbox } from './startSandbox';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    app: { type: 'string' },
    e2e: { type: 'boolean', default: false },
    internal: { type: 'boolean', default: false },
  },
});

startSandbox({
  port: Number(values.port),
  appDirectory: values.app,
  settings: { isE2E: values.e2e, isInternal: values.internal },
}).then(({ url }) => {
  console.log(`Sandbox: ${url}`);
  console.log(`Demo phrase: ${demoWallet.phrase}`);
});
