import { createSlice } from '@reduxjs/toolkit';
import type { RootState } from 'src/App/store/rootReducer';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { getNfts } from './heroRequests';
import type { ExternalNftItem, NftCollection } from './records';

export interface NftsState extends WithReads {
  /** Collection after collection. A failed request leaves them as they are. */
  externalNfts: ExternalNftItem[];
}

const initialState: NftsState = { externalNfts: [], reads: [] };

/** Whoever made an NFT has written its record, and a screen fails to draw what is no text. */
const toText = (value: unknown) => (typeof value === 'string' ? value : '');

/** Servers leave out what is empty. */
const createNftsList = (collections: Partial<NftCollection>[] | null | undefined): ExternalNftItem[] =>
  (collections ?? [])
    .filter(({ external }) => external === true)
    .flatMap(({ name, items }) =>
      (items ?? []).map((item) => ({
        ...item,
        title: toText(item.title),
        description: toText(item.description),
        media_url: toText(item.media_url),
        collection_name: toText(name),
      })),
    );

const slice = createSlice({
  name: 'nfts',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getNfts.pending, (state, action) => {
        overtakeReads(state);
        beginRead(state, action);
      })
      .addCase(getNfts.fulfilled, (state, action) => {
        if (endRead(state, action)) state.externalNfts = createNftsList(action.payload);
      }),
});

export const getExternalNfts = (state: RootState) => state.nfts.externalNfts;

export const nftsReducer = persistSlice<NftsState>(
  { key: 'nfts', version: 1, whitelist: ['externalNfts'] },
  slice.reducer,
);
