/** The plain view for browsers doesn't tell how large a loaded picture is. */
export { CachedPicture as Picture } from './CachedPicture';
