import { createAsyncThunk } from '@reduxjs/toolkit';
import { httpClient } from 'src/shared/api/httpClient';
import { path } from 'src/shared/api/path';
import { rejectWithBody } from 'src/shared/api/rejectWithBody';

/** The user has seen that minting was paused. */
export const setMintingPausesAcknowledge = createAsyncThunk(
  'api/mintingPausesAcknowledge',
  async ({ id }: { id: string }, { rejectWithValue }) => {
    try {
      await httpClient.post(path`/api/v1/minting_pauses/${id}/acknowledge.json`);
    } catch (error) {
      return rejectWithBody(error, rejectWithValue);
    }
    return undefined;
  },
);
