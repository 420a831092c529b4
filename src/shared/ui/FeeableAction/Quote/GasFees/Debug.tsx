/*
 * Prints the state of a quote's ad while debug mode is on and draws nothing otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { AdState } from 'src/shared/relayer/AdState';
import { useDebug } from '../../settings';

/** Tells testers how far the ad of a quote has come. */
export function Debug({ adState }: { adState: AdState }) {
  const { isDebugMode } = useDebug();
  if (!isDebugMode) return null;
  // Looking the value up in the enum gives the member's name, as in `state=READY`.
  return (
    <View style={styles.box}>
      <TextStyles.Footnote>{`state=${AdState[adState]}`}</TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: rem(16), paddingVertical: rem(4), backgroundColor: Colors.red30 },
});
