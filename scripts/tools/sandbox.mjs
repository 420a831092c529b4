/** Loads a module written in TypeScript. */
export const loadTypeScript = async (path) => {
  const { require } = await import('tsx/cjs/api');
  return require(`../../${path}`, import.meta.url);
};

/** @type {typeof import('../../sandbox/startSandbox').startSandbox} */
export const startSandbox = async (options) =>
  (await loadTypeScript('sandbox/startSandbox.ts')).startSandbox(options);

/** The wallet that every new world holds. */
export const getDemoWallet = async () => (await loadTypeScript('sandbox/createWorld.ts')).demoWallet;
