/** The pictures of the animations that have some, each folder loaded at first use. */
export const imageFolders = {
  // Nothing loads until the function is called. The path is written out in each entry so that a
  // bundler can split the folder off, and a failed load rejects the returned promise.
  roziv: () => import('./roziv').then(({ images }) => images),
  rozivLoader: () => import('./roziv_loader').then(({ images }) => images),
  floatingCoins: () => import('./floating_coins').then(({ images }) => images),
  thankYou: () => import('./thank_you').then(({ images }) => images),
  usersFalling: () => import('./users_falling').then(({ images }) => images),
  // Keys need not match folder names: this one reads welcome_scene.
  welcome: () => import('./welcome_scene').then(({ images }) => images),
  thumbsUpWithConfetti: () => import('./thumbs_up_with_confetti').then(({ images }) => images),
  // A repeated call gets the module already loaded, so callers need no cache of their own.
  battleJarPart1: () => import('./bc_jar_part_1').then(({ images }) => images),
  battleJarPart2: () => import('./bc_jar_part_2').then(({ images }) => images),
  coinsFlying: () => import('./bc_coins_flying').then(({ images }) => images),
  commonBox: () => import('./common_box').then(({ images }) => images),
  heroGameplay: () => import('./hero_gameplay').then(({ images }) => images),
  levelUpReveal: () => import('./level_up_reveal').then(({ images }) => images),
  tapToStart: () => import('./tap_to_start').then(({ images }) => images),
};
