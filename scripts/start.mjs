// Serves the app with the sandbox around it. With "--dev", changes of the sources show at once; with "--android" or "--ios",
// the app starts on a phone, too.
import { joinServers, startBundler } from './tools/devServer.mjs';
import { startLiveSandbox } from './tools/liveSandbox.mjs';
import { installPackages } from './tools/packages.mjs';
import { findPhone } from './tools/phone.mjs';
import { findPort } from './tools/ports.mjs';
import { getDemoWallet, getSandboxSettings, startSandbox } from './tools/sandbox.mjs';
import { buildWeb } from './tools/webBuild.mjs';

const FIRST_PORT = Number(process.env.PORT) || 4000;
// The real chain's nodes lag behind, too.
process.env.NODES_BEHIND ??= '0,0,600';

const platform = ['android', 'ios'].find((name) => process.argv.includes(`--${name}`));
const startOnPhone = platform && (await findPhone(platform));

await installPackages();
const url = process.argv.includes('--dev') ? await serveSources() : await serveBuild();
if (startOnPhone) {
  console.log('Building the app for the phone. The first time, this takes a while ...');
  await startOnPhone({ ...(await getSandboxSettings(url)), hasAds: true });
}
const { phrase } = await getDemoWallet();
console.log(`\nRoziv Wallet: ${url}\nDemo phrase:  ${phrase}\n`);

async function serveBuild() {
  console.log('Building the app unless its last build is fresh ...');
  const appDirectory = await buildWeb();
  const { url } = await startSandbox({
    port: await findPort(FIRST_PORT),
    appDirectory,
    settings: { hasCompanionApp: true, hasAds: true },
  });
  return url;
}

async function serveSources() {
  const bundler = await findPort(FIRST_PORT + 1);
  const appDirectory = await startBundler(bundler);
  const getSandboxPort = await startLiveSandbox({
    appDirectory,
    settings: { isInternal: true, hasCompanionApp: true },
  });
  return joinServers({ port: await findPort(FIRST_PORT), bundler, getSandboxPort });
}
