import { RouteSheet } from 'src/shared/navigation/RouteSheet';
import type { ScreenProps } from 'src/shared/navigation/types';
import { BottomSheetContent } from '../components/MultipleOnRamp/Content';
import { useTopUpNavigationOptions } from '../hooks/useTopUpNavigationOptions';

export function TopUp({ route }: ScreenProps<'TopUp'>) {
  const options = useTopUpNavigationOptions();
  return (
    <RouteSheet {...options}>
      <BottomSheetContent params={route.params} hasSecondStop={options.snapPoints !== undefined} />
    </RouteSheet>
  );
}
