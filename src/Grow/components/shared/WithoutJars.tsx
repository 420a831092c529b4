import type { ReactNode } from 'react';
import { growApi } from 'src/Grow/store/growApi';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { ErrorFace } from 'src/shared/ui/StateFace';
import { looks } from './looks';

/** Only the server's word tells that there are none: nobody should think that their jars are gone. */
export function WithoutJars({ children }: { children: ReactNode }) {
  const { data, error, isFetching, refetch } = growApi.useGetJarsQuery();
  if (data) return children;
  return error ? <ErrorFace onRetry={refetch} isRetrying={isFetching} /> : <Loading style={looks.fill} />;
}
