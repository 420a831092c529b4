/** Loads a module of the sandbox, which is written in TypeScript. */
const load = async (path) => {
  const { require } = await import('tsx/cjs/api');
  return require(`../../sandbox/${path}`, import.meta.url);
};

/** @type {typeof import('../../sandbox/startSandbox').startSandbox} */
export const startSandbox = async (options) => (await load('startSandbox.ts')).startSandbox(options);

/** The wallet that every new world holds. */
export const getDemoWallet = async () => (await load('createWorld.ts')).demoWallet;
