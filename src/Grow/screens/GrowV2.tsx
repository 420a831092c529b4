import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { AccountPreviewType } from 'src/shared/api/appApi';
import { useUpdateAccountPreviews } from 'src/shared/hooks/useUpdateAccountPreviews';
import { useAppSelector } from 'src/shared/store/hooks';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { Maintenance } from '../components/Grow/Maintenance';
import { Container } from '../components/GrowV2/Container';
import { ZeroState } from '../components/GrowV2/ZeroState';
import { looks } from '../components/shared/looks';
import { useMaintenanceMode } from '../hooks/useMaintenanceMode';
import { growApi } from '../store/growApi';
import { hasAnyJar } from '../store/jarListSelectors';

export function GrowV2() {
  const isInMaintenance = useMaintenanceMode();
  const hasJars = useAppSelector(hasAnyJar);
  useFocusEffect(useCallback(() => analytics.trackEvent(event.JOURNEY_STARTED), []));
  useFocusEffect(useUpdateAccountPreviews(AccountPreviewType.JAR_PRODUCTS));

  if (isInMaintenance) return <Maintenance />;
  return hasJars ? <Container /> : <WithoutJars />;
}

/** Only the server's word tells that there are none: nobody should think that their jars are gone. */
function WithoutJars() {
  const { data, error, isFetching, refetch } = growApi.useGetJarsQuery();
  if (data) return <ZeroState />;
  return error ? <ErrorFace onRetry={refetch} isRetrying={isFetching} /> : <Loading style={looks.fill} />;
}
