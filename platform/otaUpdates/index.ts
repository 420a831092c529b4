import { createOtaUpdates } from './createOtaUpdates';

// A browser loads the newest script with every page: there is nothing to install.
export const otaUpdates = createOtaUpdates({ running: null, restart: () => window.location.reload() });
