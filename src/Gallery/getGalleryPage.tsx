import { Gallery } from './Gallery';

/** The gallery instead of the app, when a browser's address asks for it with "?gallery". */
export function getGalleryPage() {
  if (typeof window === 'undefined' || !window.location) return null;
  const page = new URLSearchParams(window.location.search).get('gallery');
  return page === null ? null : () => <Gallery page={page} />;
}
