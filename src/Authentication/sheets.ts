import type { FeatureSheets } from 'src/shared/navigation/types';

export const sheets: FeatureSheets = {};
