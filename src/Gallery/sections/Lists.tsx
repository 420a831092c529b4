/*
 * Shows a refreshable list whose rows are the empty and error faces, under a bar driven by the
 * scroll offset. Pulls and button presses each raise a counter, and the bar's title prints both,
 * so a handler that fired can be seen.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { AppFrame } from 'platform/frame';
import { Button, IconType, TextStyles } from 'src/shared/design';
import { NavBarGradient } from 'src/shared/ui/NavBarGradient';
import { PullToRefresh } from 'src/shared/ui/PullToRefresh';
import { EmptyFace, ErrorFace } from 'src/shared/ui/StateFace';
import { sleep } from 'src/utils/sleep';

/** A list that is pulled to refresh, under a bar that darkens as it scrolls, with the faces of lists for rows. */
export default function Lists() {
  const [refreshes, setRefreshes] = useState(0);
  const [presses, setPresses] = useState(0);
  // A shared value carries the offset from the scroll handler to the bar without rendering the
  // component on each scroll event.
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  // The promise is returned so that the refresh control can tell when the 800 ms are over. The
  // update works from the current count, as the one seen at the start may be old by then.
  const refresh = () => sleep(800).then(() => setRefreshes((count) => count + 1));
  const press = () => setPresses((count) => count + 1);

  // The items are elements themselves, so renderItem just returns them, and the list takes their
  // keys as row keys.
  const rows = [
    <EmptyFace
      key="history"
      icon={IconType.HISTORY}
      title="No transactions yet"
      description="They will show here."
    >
      <Button onPress={press}>Top up</Button>
    </EmptyFace>,
    <ErrorFace key="error" onRetry={press} />,
    <EmptyFace key="search" title="Nothing found" />,
    <ErrorFace key="retrying" onRetry={press} isRetrying />,
  ];
  return (
    <AppFrame>
      <NavBarGradient offset={offset}>
        <TextStyles.CalloutL
          style={styles.title}
        >{`${refreshes} refreshed, ${presses} pressed`}</TextStyles.CalloutL>
      </NavBarGradient>
      <Animated.FlatList
        data={rows}
        renderItem={({ item }) => item}
        onScroll={onScroll}
        contentContainerStyle={styles.list}
        refreshControl={<PullToRefresh onRefresh={refresh} progressViewOffset={56} />}
      />
    </AppFrame>
  );
}

/**
 * The top padding equals the refresh control's offset of 56; change both together to keep the
 * spinner level with the first row.
 */
const styles = StyleSheet.create({
  title: { marginTop: 16, textAlign: 'center' },
  list: { paddingTop: 56 },
});
