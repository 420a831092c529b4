import type { ReactNode } from 'react';
import { growApi } from '../../store/growApi';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { looks } from './looks';

/**
 * Shows a home only once the server has told of the jars. Nobody should think that they are gone, or take the legacy
 * deposits, which come by themselves, for all there is.
 */
export function KnownJars({ children }: { children: ReactNode }) {
  const { data, error, isFetching, refetch } = growApi.useGetJarsQuery();
  if (data) return children;
  return error ? <ErrorFace onRetry={refetch} isRetrying={isFetching} /> : <Loading style={looks.fill} />;
}
