/** Pictures as base64 text, by their addresses. */
export interface PictureCache {
  getAllKeys: () => string[];
  getString: (url: string) => string | undefined;
  set: (url: string, picture: string) => void;
  remove: (url: string) => void;
}
