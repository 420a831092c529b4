/*
 * Draws the tabs and copies the name of the selected one into the store. The navigation state in
 * the props is the source, so the store follows however the tab was changed, and a tap itself adds
 * nothing here but its analytics event. The whole bar stands in an Unfolding, hidden while the
 * promo is open.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenEvent } from '../../events';
import { rewardsV2Actions } from '../../store/rewardsV2Slice';
import { getTabAnalyticName, isRewardsV2Tab } from '../../store/tabs';
import { analytics } from 'src/shared/analytics/analytics';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppDispatch } from 'src/shared/store/hooks';
import { UnderlinedTabs, type TopTabsProps } from 'src/shared/ui/TopBar/UnderlinedTabs';
import { PILLS_HEIGHT, TAB_BAR_HEIGHT, Unfolding } from '../shared/Unfolding';

/** Titles as large as these stay at their size: three share the width of the narrowest phone. */
const renderLabel = (label: string, isSelected: boolean) => (
  <TextStyles.TitleS numberOfLines={1} allowFontScaling={false} style={!isSelected && styles.dim}>
    {label}
  </TextStyles.TitleS>
);
/**
 * The label is part of the ID, so a changed title changes what tests have to look for.
 */
const getTestID = (label: string) => `tabBar-${label}`;
const trackPress = (name: string) =>
  analytics.trackEvent(screenEvent.TAB_CLICKED, { tab: getTabAnalyticName(name) });

export function TabBar(props: TopTabsProps) {
  const dispatch = useAppDispatch();
  const selected = props.state.routes[props.state.index]?.name ?? '';
  // Runs before the first frame, in which the header would otherwise show the other page's balance.
  useLayoutEffect(() => {
    if (isRewardsV2Tab(selected)) dispatch(rewardsV2Actions.setSelectedTabName(selected));
  }, [dispatch, selected]);

  // The pills below unfold too, so their height is passed on: the open promo shifts this bar down
  // by that much, and the shift shrinks to 0 with it.
  return (
    <Unfolding height={TAB_BAR_HEIGHT} heightBelow={PILLS_HEIGHT}>
      <View style={styles.bar}>
        <UnderlinedTabs {...props} renderLabel={renderLabel} getTestID={getTestID} onTabPress={trackPress} />
      </View>
    </Unfolding>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: rem(16), paddingHorizontal: rem(16) },
  dim: { color: Colors.white60 },
});
