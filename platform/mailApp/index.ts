import { record } from '../journal';
import type { OpenInbox } from './types';

export const openInbox: OpenInbox = async () => {
  record({ service: 'mailApp', call: 'openInbox' });
  throw new Error('A browser cannot open an inbox');
};
