import { useEffect, useEffectEvent } from 'react';
import { navigationRef } from './appNavigation';

const waiting: (() => void)[] = [];
let busySheets = 0;
let closeSheets = () => {};

/** The host of the sheets that are no routes tells here how to close them. They would lie over whatever opens. */
export function setSheetCloser(closer: () => void): void {
  closeSheets = closer;
}

const popups = new Set<() => void>();

/** Popups that the user could put away go too. */
export function closeModalSheets(): void {
  closeSheets();
  for (const close of popups) close();
}

/** For a popup. What comes from outside closes it, or waits for its end if it can't be put away. */
export function useOpenPopup(isOpen: boolean, isDismissable: boolean, close: () => void): void {
  const closeLatest = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    if (isDismissable) {
      const putAway = () => closeLatest();
      popups.add(putAway);
      return () => void popups.delete(putAway);
    }
    busySheets++;
    return () => {
      busySheets--;
      openWaiting();
    };
  }, [isOpen, isDismissable]);
}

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
