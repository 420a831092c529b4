/** Large animations that several screens play, each loaded at first use. */
export const lazyAnimations = {
  rozivSuccess: () => import('./rozivSuccess').then(({ rozivSuccess }) => rozivSuccess),
  rozivFailure: () => import('./rozivFailure').then(({ rozivFailure }) => rozivFailure),
  floatingCoins: () => import('./floatingCoins').then(({ floatingCoins }) => floatingCoins),
  confettiOverlay: () => import('./confettiOverlay').then(({ confettiOverlay }) => confettiOverlay),
};
