/** The little that the browser sides need of it. */
declare module 'react-dom' {
  export function flushSync(change: () => void): void;
}
