import type { ReactNode } from 'react';
import { useAppSelector } from 'src/shared/store/hooks';
import { toReading } from 'src/shared/store/reading';
import { UnreadPage } from 'src/shared/ui/Unread';
import { useJarsReading } from '../../hooks/useJarReads';
import { growApi } from '../../store/growApi';
import { hasAnyJar } from '../../store/jarListSelectors';
import { looks } from './looks';

interface Props {
  children: ReactNode;
  /** What a user without jars sees; the same as others when absent. */
  none?: ReactNode;
}

/**
 * Shows a page only once the server has told of the jars. Nobody should think that they are gone, or take the legacy
 * deposits, which come by themselves, for all there is. Whoever seems to have none may have such deposits.
 */
export function KnownJars({ children, none = children }: Props) {
  const hasJars = useAppSelector(hasAnyJar);
  const jars = toReading(growApi.useGetJarsQuery());
  const all = useJarsReading();
  const reading = hasJars ? jars : all;
  if (!reading.isKnown) return <UnreadPage reading={reading} style={looks.fill} />;
  return hasJars ? children : none;
}
