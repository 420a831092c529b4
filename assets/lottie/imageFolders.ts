/** The pictures of the animations that have some, each folder loaded at first use. */
export const imageFolders = {
  roziv: () => import('./roziv').then(({ images }) => images),
  rozivLoader: () => import('./roziv_loader').then(({ images }) => images),
  floatingCoins: () => import('./floating_coins').then(({ images }) => images),
  thankYou: () => import('./thank_you').then(({ images }) => images),
  usersFalling: () => import('./users_falling').then(({ images }) => images),
  welcome: () => import('./welcome_scene').then(({ images }) => images),
  thumbsUpWithConfetti: () => import('./thumbs_up_with_confetti').then(({ images }) => images),
};
