import { offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import type { OnScreenshot } from './types';

// A browser hears of no screenshot, unless a test says so.
const screenshots = createChannel<void>();
offerControl({ takeScreenshot: screenshots.send });

export const onScreenshot: OnScreenshot = screenshots.subscribe;
