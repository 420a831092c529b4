/** Loads a module written in TypeScript. */
export const loadTypeScript = async (path) => {
  const { require } = await import('tsx/cjs/api');
  return require(`../../${path}`, import.meta.url);
};

/** @type {typeof import('../../sandbox/startSandbox').startSandbox} */
export const startSandbox = async (options) =>
  (await loadTypeScript('sandbox/startSandbox.ts')).startSandbox(options);

/** The build settings that lead an app to a sandbox. @param {string} url The sandbox's. */
export const getSandboxSettings = async (url) =>
  (await loadTypeScript('sandbox/startSandbox.ts')).settingsFor(url);

/** The wallet that every new world holds. */
export const getDemoWallet = async () => (await loadTypeScript('sandbox/createWorld.ts')).demoWallet;
