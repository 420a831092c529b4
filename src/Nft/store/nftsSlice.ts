import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { persistSlice } from 'src/shared/store/persistence';
import { beginRead, endRead, overtakeReads, type WithReads } from 'src/shared/store/reads';
import { systemActions } from 'src/shared/store/system/systemSlice';
import { claimFreeRecharge, getLegs, getLegsList, getNfts, levelUpLegs } from './heroRequests';
import type { ExternalNftItem, Legs, NftCollection } from './records';

/** A pair of legs as a gallery's entry. Only `meta` follows what happens to them later. */
export interface LegsItem {
  meta: Legs;
  title: string;
  description?: string;
  media_url: string;
}

export const isLegs = (item: ExternalNftItem | LegsItem): item is LegsItem => 'meta' in item;

export interface NftsState extends WithReads {
  /** The user's legs, in the server's order. A failed request leaves them as they are. */
  nfts: LegsItem[];
  legsReads: WithReads;
  /** Collection after collection. A failed request leaves them as they are. */
  externalNfts: ExternalNftItem[];
  selectedLegsIndex: number;
}

const initialState: NftsState = {
  nfts: [],
  legsReads: { reads: [] },
  externalNfts: [],
  reads: [],
  selectedLegsIndex: 0,
};

const createLegsList = (legs: Legs[] | null | undefined): LegsItem[] =>
  (legs ?? []).map((meta) => ({
    meta,
    title: meta.title,
    description: meta.collection?.description,
    media_url: meta.url,
  }));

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

function replaceLegs({ nfts }: NftsState, legs: Legs): void {
  const item = nfts.find(({ meta }) => meta.id === legs.id);
  if (item) item.meta = legs;
}

const slice = createSlice({
  name: 'nfts',
  initialState,
  reducers: {
    /** Gives the legs at this place the unit of energy whose time has come, without asking the server. */
    reduceEnergyCooldown({ nfts }, { payload: index }: PayloadAction<number>) {
      const legs = nfts[index]?.meta;
      if (!legs?.energy_cooldowns.length) return;
      legs.energy_cooldowns.shift();
      legs.current_energy = Math.min(legs.current_energy + 1, legs.max_energy);
    },
    setSelectedLegsIndex(state, { payload }: PayloadAction<number>) {
      state.selectedLegsIndex = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(getNfts.pending, (state, action) => {
        overtakeReads(state);
        beginRead(state, action);
      })
      .addCase(getNfts.fulfilled, (state, action) => {
        if (endRead(state, action)) state.externalNfts = createNftsList(action.payload);
      })
      .addCase(getLegsList.fulfilled, (state, action) => {
        if (!endRead(state.legsReads, action)) return;
        state.nfts = createLegsList(action.payload);
        if (state.selectedLegsIndex >= state.nfts.length) state.selectedLegsIndex = 0;
      })
      .addCase(getLegs.fulfilled, (state, action) => {
        if (endRead(state.legsReads, action)) replaceLegs(state, action.payload);
      })
      .addMatcher(isAnyOf(getLegsList.pending, getLegs.pending), (state, action) =>
        beginRead(state.legsReads, action),
      )
      .addMatcher(isAnyOf(getLegsList.rejected, getLegs.rejected), (state, action) => {
        endRead(state.legsReads, action);
      })
      .addMatcher(isAnyOf(claimFreeRecharge.fulfilled, levelUpLegs.fulfilled), (state, { payload }) => {
        overtakeReads(state.legsReads);
        replaceLegs(state, payload);
      }),
});

export const nftActions = slice.actions;

export const nftsReducer = persistSlice<NftsState>(
  { key: 'nfts', version: 1, whitelist: ['nfts', 'externalNfts'] },
  slice.reducer,
);
