import type { Clipboard } from './types';

/** Asks the browser without showing its question to the user. */
async function getReadPermission(): Promise<PermissionState> {
  const status = await navigator.permissions.query({ name: 'clipboard-read' as PermissionName });
  return status.state;
}

export const clipboard: Clipboard = {
  async hasText() {
    const permission = await getReadPermission();
    if (permission === 'granted') return (await navigator.clipboard.readText()) !== '';
    // Only reading can tell, and that would ask the user. A tap on "Paste" may do that.
    return permission === 'prompt';
  },
  read: () => navigator.clipboard.readText(),
  write: (text) => navigator.clipboard.writeText(text),
};
