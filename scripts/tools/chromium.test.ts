/** @jest-environment node */
import { spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

// The first name is found through PATH, the second through the Applications folder of the home
// directory.
test.each(['bin/google-chrome', 'Applications/Google Chrome.app/Contents/MacOS/Google Chrome'])(
  'a browser that is installed as %s is found',
  (name) => {
    const home = mkdtempSync(join(tmpdir(), 'home-'));
    const program = join(home, name);
    mkdirSync(dirname(program), { recursive: true });
    writeFileSync(program, '', { mode: 0o755 });
    const script = `import('./scripts/tools/chromium.mjs').then(({ findChromium }) => console.log(findChromium()))`;
    // The child process gets only these variables, so a CHROMIUM_PATH of the machine can't win,
    // and the module reads the new HOME as it loads.
    const env = { NODE_ENV: 'test', HOME: home, PATH: join(home, 'bin') } as const;
    const { stdout } = spawnSync(process.execPath, ['--eval', script], { encoding: 'utf8', env });
    rmSync(home, { recursive: true });
    expect(stdout).toBe(`${program}\n`);
  },
);
