import { emptyReducer } from 'src/shared/store/emptyReducer';
import { nftGameReducer } from './nftGameSlice';

export const nftReducers = {
  nfts: emptyReducer,
  nftGame: nftGameReducer,
};
