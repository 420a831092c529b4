import { emptyReducer } from 'src/shared/store/emptyReducer';

export const nftReducers = {
  nfts: emptyReducer,
  nftGame: emptyReducer,
};
