// The pictures are drawn by scripts/pictures/authentication.ts.
import coin from './coin.webp';
import light from './light.webp';
import wallet from './wallet.webp';

export const images = {
  'coin.webp': coin,
  'light.webp': light,
  'wallet.webp': wallet,
};
