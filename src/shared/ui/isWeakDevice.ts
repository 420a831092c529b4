import { device } from 'platform/device';
import { OS } from 'platform/os';

const GIBIBYTE = 2 ** 30;

/** Whether the phone is too weak for animations that redraw in quick succession. */
export function isWeakDevice(): boolean {
  const { totalMemory, apiLevel } = device;
  if (totalMemory <= 2 * GIBIBYTE) return true;
  return OS === 'android' && (totalMemory <= 4 * GIBIBYTE || apiLevel <= 24);
}
