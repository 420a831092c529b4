import { offerControl } from '../control';
import { createChannel } from '../control/createChannel';
import type { CoverRecentPicture, OnScreenshot } from './types';

// A browser hears of no screenshot, unless a test says so.
const screenshots = createChannel<void>();
offerControl({ takeScreenshot: screenshots.send });

export const onScreenshot: OnScreenshot = screenshots.subscribe;

// A page is no app among others.
export const coverRecentPicture: CoverRecentPicture = () => undefined;
