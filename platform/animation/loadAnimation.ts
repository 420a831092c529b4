import type { AnimationAsset, AnimationDocument, AnimationProps, ImageFolder, Lazily } from './types';

/** Where each picture can be read, by file name. */
export type Pictures = Readonly<Record<string, string>>;

export interface LoadedAnimation {
  document: AnimationDocument;
  pictures: Pictures;
}

/** A clear one. Android's player looks for a picture without data in a folder of files, and ends the app if it has none. */
const NO_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/** The document's assets with each picture's address or data in it, as players draw them without looking for files. */
export const placePictures = ({ document, pictures }: LoadedAnimation): AnimationAsset[] =>
  document.assets.map((asset) =>
    'p' in asset ? { ...asset, p: pictures[asset.p] || NO_PICTURE, u: '', e: 1 } : asset,
  );

export const NO_PICTURES: Pictures = {};

const DOCUMENT_PATIENCE = 5000;
const PICTURE_PATIENCE = 1000;

// Stands in for a document that can't be loaded: it shows nothing and ends at once.
const EMPTY_DOCUMENT: AnimationDocument = {
  v: '5.7.4',
  fr: 1,
  ip: 0,
  op: 0,
  w: 1,
  h: 1,
  nm: 'missing',
  assets: [],
  layers: [],
};

/** Whoever shows something else until the animation is drawn must keep it then. */
export const isMissing = ({ document }: LoadedAnimation) => document === EMPTY_DOCUMENT;

const resolve = async <T>(source: Lazily<T>): Promise<T> =>
  typeof source === 'function' ? (source as () => Promise<T>)() : source;

/** Refuses what takes too long. */
async function within<T>(duration: number, work: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => (timer = setTimeout(reject, duration)));
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}

/**
 * Shows the document as soon as its pictures are there too. Pictures that take long join later, so that
 * they can't hold up whoever waits for the end of the play.
 */
export async function loadAnimation(
  { source, images }: Pick<AnimationProps, 'source' | 'images'>,
  readPictures: (folder: ImageFolder) => Promise<Pictures>,
  show: (animation: LoadedAnimation) => void,
) {
  const document = await within(DOCUMENT_PATIENCE, resolve(source)).catch(() => EMPTY_DOCUMENT);
  if (!images) return show({ document, pictures: NO_PICTURES });

  const timer = setTimeout(() => show({ document, pictures: NO_PICTURES }), PICTURE_PATIENCE);
  const pictures = await resolve(images)
    .then(readPictures)
    .catch(() => NO_PICTURES);
  clearTimeout(timer);
  show({ document, pictures });
}
