/*
 * Decides how the top-up sheet opens: with a stop at a fixed height while the links first load or
 * when several providers sell Roziv, and otherwise sized by its content alone. TopUp takes the
 * presence of snapPoints to mean that there is a second stop.
 */
import { rem } from 'src/shared/design';
import type { SheetOptions } from 'src/shared/navigation/RouteSheet';
import { ClosingHandle } from 'src/shared/ui/BottomSheet/ClosingHandle';
import { topUpApi } from '../store/topUpApi';
import { useTopUpProviders } from './useTopUpProviders';

/** High enough for the recommended provider. The others show when the sheet is pulled up. */
export const singleProviderSnapPoint = rem(385);

const SNAP_POINTS = [singleProviderSnapPoint];

export function useTopUpNavigationOptions() {
  const { isLoading } = topUpApi.endpoints.getProviderLinks.useQueryState();
  const hasSeveral = useTopUpProviders().length > 1;
  return {
    snapPoints: isLoading || hasSeveral ? SNAP_POINTS : undefined,
    enableDynamicSizing: true,
    enableOverDrag: false,
    detached: true,
    handleComponent: ClosingHandle,
    hasOwnScrollView: true,
  } satisfies SheetOptions;
}
