import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useState, useSyncExternalStore, type RefObject } from 'react';
import { onBackPress } from 'platform/backButton';
import { useLatest } from '../hooks/useLatest';
import { navigationRef } from './appNavigation';

/** A sheet or a popup, while it lies over the screens. */
interface OpenSheet {
  /** Used by the back button, and by a link whose screen the sheet would cover. A route leaves both to the navigation. */
  close?: () => void;
  /** The user can't put it away now: the back button does nothing, and links wait until it has closed. */
  isFirm?: boolean;
  /** It stays behind with its screen when another one opens, as it does for a link. */
  isPartOfScreen?: boolean;
  /** An iPhone opens no such window beside another, and doesn't try again. */
  hasOwnWindow?: boolean;
}

interface Entry {
  sheet: RefObject<OpenSheet>;
  screen?: { isFocused(): boolean };
  /** Links are held back until this sheet has closed. */
  isAwaited?: boolean;
}

const open = new Set<Entry>();
const listeners = new Set<() => void>();
const waitingLinks: (() => void)[] = [];

const tell = () => listeners.forEach((listener) => listener());

const isInFront = ({ sheet, screen }: Entry) =>
  !sheet.current.isPartOfScreen || screen?.isFocused() !== false;

/**
 * Every frame of a sheet tells here when it opens and when it has closed. That alone gives it the back button, keeps
 * links from getting lost beneath it, and has whatever opens by itself wait for its end.
 */
export function useOpenSheet(sheet: OpenSheet) {
  const latest = useLatest(sheet);
  const screen = use(NavigationContext);
  const [notes] = useState(() => {
    const entry: Entry = { sheet: latest, screen };
    let freeBackButton = () => {};
    const takeBackPress = () => {
      const { close, isFirm } = latest.current;
      if (!close || !isInFront(entry)) return false;
      if (!isFirm) close();
      return true;
    };
    return {
      /** Counts at once, also for what the same event would open. */
      noteOpened() {
        if (open.has(entry)) return;
        open.add(entry);
        freeBackButton = onBackPress(takeBackPress);
        tell();
      },
      /** Its screen may be frozen by then, and draw nothing any more. */
      noteClosed() {
        if (!open.delete(entry)) return;
        freeBackButton();
        tell();
        if (!entry.isAwaited) return;
        entry.isAwaited = false;
        openWaiting();
      },
    };
  });
  useEffect(() => notes.noteClosed, [notes]);
  return notes;
}

/** For a sheet that is open as long as it is mounted. */
export function useMountedSheet(sheet: OpenSheet): void {
  const { noteOpened } = useOpenSheet(sheet);
  useEffect(noteOpened, [noteOpened]);
}

export const isWindowOpen = (): boolean => [...open].some(({ sheet }) => sheet.current.hasOwnWindow);

const isSheetOpen = () => [...open].some(isInFront);

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether anything lies over the screens, for what opens by itself and waits its turn. */
export const useIsSheetOpen = () => useSyncExternalStore(subscribe, isSheetOpen);

/**
 * Whether a sheet or popup that nobody has asked for may show: once nothing else lies over the screens, and then for as
 * long as it is due. It would close itself if it asked `useIsSheetOpen` alone.
 */
export function useTurnToShow(isDue: boolean): boolean {
  const isSheetOpen = useIsSheetOpen();
  const [hasTurn, setTurn] = useState(false);
  if (hasTurn ? !isDue : isDue && !isSheetOpen) setTurn(!hasTurn);
  return hasTurn && isDue;
}

/** Closes the sheets that the user could put away. They would lie over whatever opens. */
export function closeModalSheets(): void {
  for (const { sheet } of [...open]) {
    const { close, isFirm, isPartOfScreen } = sheet.current;
    if (!isFirm && !isPartOfScreen) close?.();
  }
}

/**
 * Opens what a link or a campaign leads to. It waits until the navigation is ready, and doesn't put away a sheet in
 * which a payment runs, nor the result that this shows.
 */
export function openFromOutside(open: () => void): void {
  waitingLinks.push(open);
  openWaiting();
}

export function openWaiting(): void {
  if (waitingLinks.length === 0 || !navigationRef.isReady()) return;
  const firm = [...open].filter(({ sheet }) => sheet.current.isFirm);
  for (const entry of firm) entry.isAwaited = true;
  if (firm.length === 0) for (const openLink of waitingLinks.splice(0)) openLink();
}
