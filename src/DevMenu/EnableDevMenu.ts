/*
 * Takes from the build settings whether the developer menu is available.
 */
import { buildSettings } from 'platform/buildSettings';

export const EnableDevMenu = buildSettings.hasDevMenu;
