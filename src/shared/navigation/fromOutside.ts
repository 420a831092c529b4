import { useEffect } from 'react';
import { navigationRef } from './appNavigation';

const waiting: (() => void)[] = [];
let busySheets = 0;
let closeSheets = () => {};

/** The host of the sheets that are no routes tells here how to close them. They would lie over whatever opens. */
export function setSheetCloser(closer: () => void): void {
  closeSheets = closer;
}

export const closeModalSheets = (): void => closeSheets();

/**
 * Opens what a link or a campaign leads to. It waits until the navigation is ready, and doesn't put away a sheet in
 * which a payment runs, nor the result that this shows.
 */
export function openFromOutside(open: () => void): void {
  waiting.push(open);
  openWaiting();
}

export function openWaiting(): void {
  if (busySheets > 0 || !navigationRef.isReady()) return;
  for (const open of waiting.splice(0)) open();
}

/** For the content of a sheet. What comes from outside while the sheet is busy waits until the user has closed it. */
export function useHoldingSheet(isBusy: boolean): void {
  useEffect(() => {
    if (!isBusy) return;
    busySheets++;
    return () => void busySheets--;
  }, [isBusy]);
  // After the effect above, whose end comes first.
  useEffect(() => openWaiting, []);
}
