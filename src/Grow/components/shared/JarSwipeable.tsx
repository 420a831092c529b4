import type { ComponentProps } from 'react';
import { useWhileInFront } from 'src/shared/hooks/useWhileInFront';
import { useAppSelector } from 'src/shared/store/hooks';
import { Accessory } from 'src/shared/ui/Accessory';
import { ActionLoader } from 'src/shared/ui/FeeableAction/Quote/Action';
import { getIsJarOnItsWay } from '../../store/jarsSelectors';

/** Confirms what the phone itself signs for a jar. It waits as long as another one is on its way. */
export function JarSwipeable(props: ComponentProps<typeof Accessory.Swipeable>) {
  const isWaiting = useWhileInFront(useAppSelector(getIsJarOnItsWay));
  return isWaiting ? <ActionLoader /> : <Accessory.Swipeable {...props} />;
}
