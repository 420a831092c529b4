import { useEffect, useEffectEvent } from 'react';
import type { ScreenProps } from 'src/shared/navigation/types';

type Screen = ScreenProps<'TradeAmountSelection'>;
type Wishes = NonNullable<Screen['route']['params']>;

/** Grants once, and as soon as it can, what other screens ask of this one by its parameters. */
export function useWishes({ route, navigation }: Screen, canGrant: boolean, grant: (wishes: Wishes) => void) {
  const { params } = route;
  const grantOnce = useEffectEvent(() => {
    if (!params || !canGrant) return;
    grant(params);
    // `setParams` would only merge, and hand over the same wishes for ever.
    navigation.replaceParams(undefined as never);
  });
  useEffect(() => grantOnce(), [canGrant, params]);
}
