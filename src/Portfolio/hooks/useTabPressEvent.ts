import type { MaterialTopTabNavigationProp } from '@react-navigation/material-top-tabs';
import { useNavigation, type ParamListBase } from '@react-navigation/native';
import { useEffect } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { portfolioEvent } from '../events';

/** Reports each press on the title of the calling page of the portfolio. */
export function useTabPressEvent(tab: 'crypto' | 'nft'): void {
  const navigation = useNavigation<MaterialTopTabNavigationProp<ParamListBase>>();
  useEffect(
    () => navigation.addListener('tabPress', () => analytics.trackEvent(portfolioEvent.TAB_PRESSED, { tab })),
    [navigation, tab],
  );
}
