import { useMount } from 'src/shared/hooks/useMount';
import { closeModalSheets } from 'src/shared/navigation/openSheets';
import { RouteSheet } from 'src/shared/navigation/RouteSheet';
import type { ScreenProps } from 'src/shared/navigation/types';
import { BottomSheetContent } from '../components/MultipleOnRamp/Content';
import { useTopUpNavigationOptions } from '../hooks/useTopUpNavigationOptions';

export function TopUp({ route }: ScreenProps<'TopUp'>) {
  const options = useTopUpNavigationOptions();
  // A sheet that lacks the money for its fee leads here, and some would lie over this one.
  useMount(closeModalSheets);
  return (
    <RouteSheet {...options}>
      <BottomSheetContent params={route.params} hasSecondStop={options.snapPoints !== undefined} />
    </RouteSheet>
  );
}
