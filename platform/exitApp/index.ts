import { record } from '../journal';

/** A page can't close itself: it only says that it would. */
export const exitApp = (): void => record({ service: 'app', call: 'exit' });
