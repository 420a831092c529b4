import type { ComponentProps } from 'react';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';

/** The bar of an information screen: a title, and the way back. */
export function BackBar(props: ComponentProps<typeof NavigationBar>) {
  const { goBack } = useAppNavigation();
  return <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={goBack} testID={general.navigationBarTitle} {...props} />;
}
