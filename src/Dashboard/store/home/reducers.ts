import { dashboardReducer } from './dashboardSlice';
import { restakePopupReducer } from './restakePopupSlice';

export const homeReducers = {
  dashboard: dashboardReducer,
  restakePopup: restakePopupReducer,
};
