import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from 'platform/refreshControl';
import { Colors } from 'src/shared/design';
import { log } from 'src/utils/log';
import { sleep } from 'src/utils/sleep';

/** A quicker answer would make the indicator flicker. */
const LEAST_TIME = 500;

const colors = [Colors.white];

interface Props extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** The indicator turns until what this returns has settled. */
  onRefresh: () => unknown;
  /** Keeps the indicator turning for longer, or shows it without a pull. */
  refreshing?: boolean;
}

/** The `refreshControl` of scroll views and lists. In a browser it follows a finger and the mouse. */
export function PullToRefresh({ onRefresh, refreshing = false, ...props }: Props) {
  const [isRunning, setRunning] = useState(false);
  const refresh = async () => {
    setRunning(true);
    const leastTime = sleep(LEAST_TIME);
    try {
      await onRefresh();
    } catch (error) {
      log.debug(`A refresh failed: ${String(error)}`);
    }
    await leastTime;
    setRunning(false);
  };
  return (
    <RefreshControl
      tintColor={Colors.white}
      colors={colors}
      progressBackgroundColor={Colors.mediumPurple}
      {...props}
      refreshing={refreshing || isRunning}
      onRefresh={refresh}
    />
  );
}
