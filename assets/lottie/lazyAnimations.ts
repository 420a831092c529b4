/** Large animations that several screens play, each loaded at first use. */
export const lazyAnimations = {
  // Each entry unwraps the named export, so the caller's promise gives the animation document
  // itself. Importing one of these modules directly elsewhere would pull it into that bundle at
  // once.
  rozivSuccess: () => import('./rozivSuccess').then(({ rozivSuccess }) => rozivSuccess),
  rozivFailure: () => import('./rozivFailure').then(({ rozivFailure }) => rozivFailure),
  // This gives the document alone; its pictures have a separate entry under the same key in
  // imageFolders.
  floatingCoins: () => import('./floatingCoins').then(({ floatingCoins }) => floatingCoins),
  confettiOverlay: () => import('./confettiOverlay').then(({ confettiOverlay }) => confettiOverlay),
  confetti: () => import('./confetti').then(({ confetti }) => confetti),
  exchangeError: () => import('./exchangeError').then(({ exchangeError }) => exchangeError),
  levelProgressPill: () => import('./levelProgressPill').then(({ levelProgressPill }) => levelProgressPill),
  pinchZoomHint: () => import('./pinchZoomHint').then(({ pinchZoomHint }) => pinchZoomHint),
  rivalSearch: () => import('./rivalSearch').then(({ rivalSearch }) => rivalSearch),
  successTick: () => import('./successTick').then(({ successTick }) => successTick),
};
