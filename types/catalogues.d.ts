/** Made from the English texts when the bundler starts. */
declare module '*/en_GB.json' {
  const catalogue: Record<string, string>;
  export default catalogue;
}
