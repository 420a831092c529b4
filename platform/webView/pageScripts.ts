export const isOfOrigin = (url: string, origin: string) => /^[^/]*\/\/[^/?#]*/.exec(url)?.[0] === origin;

/** Hands the app what the origin's pages post to the window. Frames within the page, such as a bank's, aren't heard. */
export const forwardMessages = (origin: string) => `window.addEventListener('message', function (event) {
  if (event.origin === ${JSON.stringify(origin)}) window.ReactNativeWebView.postMessage(JSON.stringify(event.data));
}); true;`;

export const postMessage = (message: object, origin: string) =>
  `window.postMessage(${JSON.stringify(message)}, ${JSON.stringify(origin)}); true;`;
