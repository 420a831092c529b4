import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'libs/design-kit/units';
import { OS } from 'platform/os';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';

/** The floating pill of version 1, and the gap below it. */
export const TAB_BAR_HEIGHT = 64;
export const TAB_BAR_MARGIN = 24;

const navigationV2 = featureFlag<boolean>('feature_navigation_v2');

export const useNavigationVersion2 = () => Boolean(useFeatureFlag(navigationV2));

export const getTabBarV2Dimensions = (bottomInset: number) => ({
  top: rem(8),
  horizontal: rem(30),
  bottom: Math.max(rem(34), OS === 'ios' ? bottomInset : bottomInset + rem(14)),
  height: rem(49),
});

/** The room that a screen under the tab bar leaves free at its bottom. */
export function useTabBarInset(): number {
  const insets = useSafeAreaInsets();
  if (!useNavigationVersion2()) return insets.bottom + rem(TAB_BAR_HEIGHT + TAB_BAR_MARGIN);
  const { top, height, bottom } = getTabBarV2Dimensions(insets.bottom);
  return top + height + bottom + 2;
}
