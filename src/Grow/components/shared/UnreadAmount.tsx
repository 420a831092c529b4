import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { NoBalance } from 'src/Dashboard/components/Dashboard/BalanceView/NoBalance';
import { useJarReads } from '../../hooks/useJarReads';
import { AmountPlaceholder } from 'src/shared/ui/AmountPlaceholder';

/** Stands in for a figure of the jars until they have been read, and offers another try when that has failed. @shared */
export function UnreadAmount({ style }: { style: StyleProp<ViewStyle> }) {
  const failed = useJarReads().filter(({ isError }) => isError);
  if (failed.length === 0) return <AmountPlaceholder style={style} />;

  const reload = () => failed.forEach(({ refetch }) => void refetch());
  return <NoBalance hasError isLoading={false} onReload={reload} style={styles.pill} />;
}

const styles = StyleSheet.create({ pill: { alignSelf: 'flex-start' } });
