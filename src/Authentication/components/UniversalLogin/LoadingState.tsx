import { StyleSheet } from 'react-native';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { Loading } from 'src/shared/ui/Loading/Loading';

/** The companion app's link is being followed. */
export function LoadingState() {
  useDisableBackNavigation();
  return <Loading style={StyleSheet.absoluteFill} />;
}
