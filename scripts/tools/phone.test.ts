/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import { chmodSync, cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

/** Stands for every program: notes its call, and answers as a machine with a phone and an emulator does. */
const PROGRAM = `#!/bin/sh
name=\${0##*/}
if [ "$name" = "$LACKING" ]; then exit 1; fi
echo "$name $* $ROZIV_BUILD_SETTINGS" >> "$HOME/calls"
case "$name $*" in
  java*) echo "openjdk version \\"$JAVA\\" 2025-04-15" ;;
  'adb devices') printf 'List of devices attached\\n%s\\n' "$PHONE" ;;
  *getprop*) echo arm64-v8a ;;
  xcodebuild* | pod*) echo 16.0 ;;
  *'list devices'*) echo 'iPhone 17 (4F2A) (Booted)' ;;
  *prebuild*) mkdir -p android ios && cp "$0" android/gradlew ;;
esac
`;

/**
 * Path of the folder that serves one test as home, project and working directory. Helpers read it
 * when they are called, so they see the folder of the current test.
 */
let machine: string;
beforeEach(() => {
  machine = mkdtempSync(join(tmpdir(), 'machine-'));
  // The copied scripts work out the project's folder from their own place, two levels up, which
  // makes it this folder. What they generate therefore lands here and not in the real project.
  cpSync('scripts', join(machine, 'scripts'), { recursive: true });
  // adb lies outside the PATH, in the folder that ANDROID_HOME points at, so it is only found
  // through that variable. The others are found by name.
  for (const name of ['java', 'expo', 'xcodebuild', 'pod', 'xcrun', 'sdk/platform-tools/adb']) {
    const file = join(machine, 'bin', name);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, PROGRAM);
    // A written file isn't executable by itself, and starting it would fail without this.
    chmodSync(file, 0o755);
  }
});
afterEach(() => rmSync(machine, { recursive: true }));

/**
 * Runs Node to its end and returns status and output, also when it fails. The given environment
 * replaces the inherited one, so a developer's own ANDROID_HOME or ANDROID_SERIAL can't change a
 * result. `env` comes last and overrides single values. LACKING is unset by default, so it matches
 * no program's name. /usr/bin and /bin supply the mkdir and cp that PROGRAM calls.
 */
const node = (args: string[], env: Record<string, string> = {}) =>
  spawnSync(process.execPath, args, {
    cwd: machine,
    encoding: 'utf8',
    env: {
      NODE_ENV: 'test',
      HOME: machine,
      PATH: `${join(machine, 'bin')}:/usr/bin:/bin`,
      ANDROID_HOME: join(machine, 'bin/sdk'),
      JAVA: '17.0.15',
      PHONE: 'emulator-5554\tdevice\nPIXEL\tdevice',
      ANDROID_SERIAL: 'PIXEL',
      ...env,
    },
  });

/** Brings the app onto the phone, and returns what was called for it. */
function start(platform: string, port: number): string[] {
  const settings = JSON.stringify({ apiHost: `http://localhost:${port}` });
  const script = `import('./scripts/tools/phone.mjs')
    .then(({ findPhone }) => findPhone('${platform}'))
    .then((startOnPhone) => startOnPhone(${settings}))`;
  // Empties the notes, so that a second start in the same test returns its own calls only.
  writeFileSync(join(machine, 'calls'), '');
  expect(node(['--eval', script])).toMatchObject({ stderr: '', status: 0 });
  const calls = readFileSync(join(machine, 'calls'), 'utf8').replaceAll(`${machine}/`, '');
  // PROGRAM puts a space before the settings even when there are none, so "adb devices " is noted.
  // Splitting at spaces and line end together gives "adb devices", and trim() does the same for
  // the last line.
  return calls.replaceAll(settings, '<settings>').trim().split(/ *\n/);
}

test('an Android phone gets a build for this sandbox, and reaches it before the app starts', () => {
  // This first start leaves android/gradlew behind, a copy of PROGRAM that notes its calls too.
  // The second start must then build without a prebuild, and with port 4001 in both the settings
  // and the reverse call.
  expect(start('android', 4000)).toContain('expo prebuild --platform=android --no-install <settings>');
  // The generated project is there, and the sandbox has another port.
  expect(start('android', 4001)).toEqual([
    'java -version',
    'adb devices',
    'adb -s PIXEL shell getprop ro.product.cpu.abi',
    expect.stringMatching(/^gradlew app:assembleRelease -PreactNativeArchitectures=arm64-v8a .*<settings>$/),
    'adb -s PIXEL install -r android/app/build/outputs/apk/release/app-release.apk',
    'adb -s PIXEL reverse tcp:4001 tcp:4001',
    'adb -s PIXEL shell am start -n com.ravovozod.roziv/.MainActivity',
  ]);
});

test('a simulator gets a build for this sandbox', () => {
  // Leaves out the first three calls, so prebuild has to be exactly the fourth.
  expect(start('ios', 4000).slice(3)).toEqual([
    'expo prebuild --platform=ios --no-install <settings>',
    expect.stringMatching(/^expo run:ios .*--configuration=Release .*--output=build\/ios .*<settings>$/),
    'xcrun simctl install booted build/ios/ROZIVWallet.app',
    'xcrun simctl launch --terminate-running-process booted com.ravovozod.roziv',
  ]);
});

// Each row changes the healthy machine in one respect and gives the start of the message expected.
// The reason goes into a regular expression unescaped, so a new one with brackets or a question
// mark needs escaping.
test.each([
  ['android', { ANDROID_HOME: '' }, "Android's SDK is missing"],
  ['android', { LACKING: 'java' }, 'Gradle 9.3 needs Java 17 to 25'],
  ['android', { JAVA: '26' }, 'Gradle 9.3 needs Java 17 to 25'],
  ['android', { PHONE: 'PIXEL\tunauthorized', ANDROID_SERIAL: '' }, 'No phone is connected'],
  ['android', { ANDROID_SERIAL: 'TABLET' }, 'No phone called TABLET is connected'],
  ['ios', { LACKING: 'xcodebuild' }, 'Xcode is missing'],
  ['ios', { LACKING: 'pod' }, 'CocoaPods is missing'],
  ['ios', { LACKING: 'xcrun' }, 'No simulator is running'],
])('before anything else, "npm run %s" on a machine with %j says: %s', (platform, env, reason) => {
  const { status, stdout, stderr } = node(['scripts/start.mjs', `--${platform}`], env);
  expect({ status, stdout }).toEqual({ status: 1, stdout: '' });
  // The dot doesn't match a line break, so the message has to be a single line: a stack trace
  // after it would fail the test.
  expect(stderr).toMatch(new RegExp(`^${reason}.*\n$`));
});

test("a native project that somebody else has made isn't replaced", () => {
  // An empty folder is enough to count as somebody's project.
  mkdirSync(join(machine, 'android'));
  const { status, stderr } = node(['scripts/start.mjs', '--android']);
  expect({ status, stderr }).toEqual({
    status: 1,
    stderr: expect.stringMatching(/^android\/ would be replaced.*\n$/),
  });
  // Nothing here creates the notes beforehand, so reading them also demands that some program was
  // called before the refusal.
  expect(readFileSync(join(machine, 'calls'), 'utf8')).not.toContain('prebuild');
});
