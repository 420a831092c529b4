import { useIsFocused } from '@react-navigation/native';
import { useAskAgain } from 'src/shared/hooks/useAskAgain';

/** The server closes a battle a moment after its time is up. */
const DELAY = 3000;

/** Reads a list again and again while it lacks something, and its screen is in view. */
export function useLateReload(reload: () => Promise<unknown>, isLacking: boolean): void {
  useAskAgain(useIsFocused() && isLacking, reload, DELAY, DELAY);
}
