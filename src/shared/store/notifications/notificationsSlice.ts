/*
 * Records what the permission thunks find out, and keeps it across restarts. Both thunks set
 * `enabled` when they succeed; a failed one has no case here, so the last known value stays. A
 * reset clears both flags.
 */
import { createSlice } from '@reduxjs/toolkit';
import { persistSlice } from '../persistence';
import { systemActions } from '../system/systemSlice';
import { checkUserPermission, requestUserPermission } from './userPermission';

export interface NotificationsState {
  /** The phone shows the app's notifications, as far as is known. */
  enabled: boolean;
  /** The app has asked for the permission. */
  requested: boolean;
}

const initialState: NotificationsState = { enabled: false, requested: false };

const slice = createSlice({
  name: 'notifications',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder
      .addCase(systemActions.resetState, () => initialState)
      .addCase(requestUserPermission.pending, (state) => {
        // Set when the request starts, so it counts even if the request fails later.
        state.requested = true;
      })
      .addCase(requestUserPermission.fulfilled, (state, action) => {
        state.enabled = action.payload;
      })
      .addCase(checkUserPermission.fulfilled, (state, action) => {
        // A mere check leaves `requested` as it is.
        state.enabled = action.payload;
      }),
});

export const notificationsReducer = persistSlice<NotificationsState>(
  { key: 'notifications', version: 1 },
  slice.reducer,
);
