import { nftGameReducer } from './nftGameSlice';
import { nftsReducer } from './nftsSlice';

export const nftReducers = {
  nfts: nftsReducer,
  nftGame: nftGameReducer,
};
