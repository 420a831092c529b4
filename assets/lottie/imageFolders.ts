/** The pictures of the animations that have some, each folder loaded at first use. */
export const imageFolders = {
  roziv: () => import('./roziv').then(({ images }) => images),
  rozivLoader: () => import('./roziv_loader').then(({ images }) => images),
  floatingCoins: () => import('./floating_coins').then(({ images }) => images),
};
