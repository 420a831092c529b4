import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { hashFiles } from './hashFiles.mjs';
import { root, run } from './run.mjs';

const APP_ID = 'com.ravovozod.roziv';

/** What the generated projects depend on, in android/ and ios/. */
const projectSources = [
  'app.config.ts',
  'assets/fonts',
  'assets/icon',
  'package-lock.json',
  'platform/buildSettings/linkHosts.json',
];

/**
 * Finds a phone for the app, and ends the program with a line on what is missing. Returns what builds the app, with the
 * script inside, and starts it there.
 *
 * @param {'android' | 'ios'} platform
 * @returns {Promise<(settings: Partial<import('../../platform/buildSettings/types').BuildSettings>) => Promise<void>>}
 */
export const findPhone = (platform) => (platform === 'android' ? findAndroidPhone() : findSimulator());

async function findAndroidPhone() {
  const { ANDROID_HOME, ANDROID_SDK_ROOT, ANDROID_SERIAL, JAVA_HOME } = process.env;
  const usualFolders = ['Library/Android/sdk', 'Android/Sdk'].map((folder) => join(homedir(), folder));
  const sdk = [ANDROID_HOME, ANDROID_SDK_ROOT, ...usualFolders].find(
    (folder) => folder && existsSync(join(folder, 'platform-tools/adb')),
  );
  if (!sdk)
    stop("Android's SDK is missing: install Android Studio, or set ANDROID_HOME to the SDK's folder.");

  const java = await ask(JAVA_HOME ? join(JAVA_HOME, 'bin/java') : 'java', '-version');
  const javaVersion = Number(/version "(\d+)/.exec(java)?.[1]);
  // The generated project brings this Gradle.
  if (!(javaVersion >= 17 && javaVersion <= 25))
    stop('Gradle 9.3 needs Java 17 to 25: install such a JDK, or set JAVA_HOME to its folder.');

  const adb = join(sdk, 'platform-tools/adb');
  const phone = [...(await ask(adb, 'devices')).matchAll(/^(.+)\tdevice$/gm)]
    .map(([, name]) => name)
    .find((name) => !ANDROID_SERIAL || name === ANDROID_SERIAL);
  const wanted = ANDROID_SERIAL ? `phone called ${ANDROID_SERIAL}` : 'phone';
  if (!phone) stop(`No ${wanted} is connected: allow USB debugging on one, or start an emulator.`);
  ensureReplaceable('android');
  console.log(`Phone: ${phone} (ANDROID_SERIAL chooses another)`);
  const onPhone = (...command) => run([adb, '-s', phone, ...command]);

  return async (settings) => {
    const env = { ...withSettings(settings), ANDROID_HOME: sdk, NODE_ENV: 'production' };
    await makeProject('android', env);
    const processor = (await onPhone('shell', 'getprop', 'ro.product.cpu.abi')).trim();
    const project = join(root, 'android');
    const options = [
      `-PreactNativeArchitectures=${processor}`,
      // A release is also checked, for which the generated project grants too little.
      '-Dorg.gradle.jvmargs=-Xmx4g -XX:MaxMetaspaceSize=1g',
    ];
    await run([join(project, 'gradlew'), 'app:assembleRelease', ...options], {
      cwd: project,
      env,
      show: true,
    });
    await onPhone('install', '-r', join(project, 'app/build/outputs/apk/release/app-release.apk'));
    // The phone's own port leads to the sandbox, which only this machine can reach.
    const port = `tcp:${new URL(settings.apiHost).port}`;
    await onPhone('reverse', port, port);
    await onPhone('shell', 'am', 'start', '-n', `${APP_ID}/.MainActivity`);
  };
}

async function findSimulator() {
  if (!(await ask('xcodebuild', '-version'))) stop('Xcode is missing: only a Mac with Xcode builds for iOS.');
  if (!(await ask('pod', '--version'))) stop('CocoaPods is missing: "brew install cocoapods" installs it.');
  const simulators = await ask('xcrun', 'simctl', 'list', 'devices', 'booted');
  if (!simulators.includes('(Booted)'))
    stop(
      "No simulator is running: open Simulator, which comes with Xcode. An iPhone can't reach the sandbox.",
    );
  ensureReplaceable('ios');

  return async (settings) => {
    const env = withSettings(settings);
    await makeProject('ios', env);
    const folder = join(root, 'build/ios');
    rmSync(folder, { recursive: true, force: true });
    // For "generic" the toolkit only builds: it would start the app by a link that is meant for another one.
    const options = ['--configuration=Release', '--device=generic', `--output=${folder}`, '--no-bundler'];
    await run(['expo', 'run:ios', ...options], { env, show: true });
    await run(['xcrun', 'simctl', 'install', 'booted', join(folder, 'ROZIVWallet.app')]);
    await run(['xcrun', 'simctl', 'launch', '--terminate-running-process', 'booted', APP_ID]);
  };
}

/** Tells what a native project was generated from. */
const noteOf = (platform) => join(root, platform, 'made-from');

/** The toolkit deletes the folder that it generates anew. One of somebody's own may hold keys that exist nowhere else. */
function ensureReplaceable(platform) {
  if (existsSync(join(root, platform)) && !existsSync(noteOf(platform)))
    stop(
      `${platform}/ would be replaced, and this command hasn't finished making it: delete it, or move it away.`,
    );
}

/** Has the toolkit generate the native project, unless there is one of the same sources. What was built in it stays. */
async function makeProject(platform, env) {
  const note = noteOf(platform);
  const sources = hashFiles(projectSources);
  if (existsSync(note) && readFileSync(note, 'utf8') === sources) return;
  await run(['expo', 'prebuild', `--platform=${platform}`, '--no-install'], { env });
  writeFileSync(note, sources);
}

/** Both the native project and the app in it take them from here. */
const withSettings = (settings) => ({ ROZIV_BUILD_SETTINGS: JSON.stringify(settings) });

/** What a program says; nothing when it is missing or fails. */
const ask = (...command) => run(command).catch(() => '');

function stop(reason) {
  console.error(reason);
  process.exit(1);
}
