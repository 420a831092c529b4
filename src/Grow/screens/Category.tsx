/*
 * Shows one product category at a time under a navigation bar whose title is a picker for changing
 * it. The chosen category is local state, first taken from the route and replaced by the picker or
 * by new route params. While the picker is open, the content is dimmed, and a press there or the
 * back button closes it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useBackPress } from 'src/shared/hooks/useBackPress';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { DimView } from 'src/shared/ui/DimView';
import { NavBarGradient } from 'src/shared/ui/NavBarGradient';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { CategoryView } from '../components/Category/CategoryView';
import { Picker } from '../components/Category/Picker';
import { KnownJars } from '../components/shared/KnownJars';
import { looks } from '../components/shared/looks';
import { toCategory } from '../hooks/usePerCategory';

export function Category({ route: { params } }: ScreenProps<'Category'>) {
  const { goBack } = useAppNavigation();
  const [category, setCategory] = useState(toCategory(params?.category));
  const [isPicking, setPicking] = useState(false);
  // The focus is checked because a screen covered by another stays mounted and would otherwise
  // catch that one's back presses.
  useBackPress(useIsFocused() && isPicking, () => setPicking(false));

  // The route was opened again while the screen is there.
  const [followed, setFollowed] = useState(params);
  // Params are compared by identity during rendering, and React renders again at once with the new
  // state. `setFollowed` must come along, or this would repeat without end. Params without a
  // category leave the picked one in place.
  if (params !== followed) {
    setFollowed(params);
    if (params?.category) setCategory(toCategory(params.category));
  }

  // A shared value carries the scroll offset to the bar's gradient without rendering the screen at
  // each step.
  const offset = useSharedValue(0);
  const onScroll = useCallback((y: number) => offset.set(y), [offset]);

  return (
    <View style={looks.fill}>
      <KnownJars>
        <CategoryView category={category} onScroll={onScroll} />
      </KnownJars>
      <DimView visible={isPicking} onPress={() => setPicking(false)} />
      <NavBarGradient offset={offset} style={styles.bar}>
        <NavigationBar
          leftButtonType={LeftButtonType.BACK}
          onLeftButtonPress={goBack}
          titleComponent={
            <Picker category={category} expanded={isPicking} onExpanded={setPicking} onChange={setCategory} />
          }
        />
      </NavBarGradient>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { paddingBottom: 0 } });
