import { readdirSync } from 'node:fs';

test('phones find their own side of each service', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' });
  // For a phone, too, the bundler takes any `index.ts` before it looks for an `index.native.tsx`.
  const isHidden = (file: string) =>
    file.endsWith('.native.tsx') && files.includes(file.replace('.native.tsx', '.ts'));
  expect(files.filter(isHidden)).toEqual([]);
});
