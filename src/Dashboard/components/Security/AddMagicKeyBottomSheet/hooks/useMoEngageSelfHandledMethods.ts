import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { engagement } from 'platform/analyticsServices';
import type { InApp } from '../../../../navigation/securitySheets';

/** Reports to the campaign that opened this route, while the route is in front. Without one it does nothing. */
export function useMoEngageSelfHandledMethods({ campaign, payload }: Partial<InApp> = {}) {
  const navigation = useNavigation();
  const routeName = payload?.roziv_inapp_screen_name;
  return useMemo(() => {
    const report = (what: 'shown' | 'clicked' | 'dismissed') => () => {
      const state = navigation.getState();
      if (campaign && routeName && state?.routes[state.index]?.name === routeName)
        engagement.reportSelfHandled(what, campaign);
    };
    return { onShow: report('shown'), onClick: report('clicked'), onDismiss: report('dismissed') };
  }, [campaign, navigation, routeName]);
}
