/*
 * Shows one NFT's picture on a dark screen, under a bar whose close button goes back to the screen
 * before.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { ImageViewer } from '../components/viewer/ImageViewer';

/** The picture of a pair, to look at closely. */
export function RozivNftViewer({ route }: ScreenProps<'RozivNftViewer'>) {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <NavigationBar
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={goBack}
        style={styles.bar}
        testID={general.navigationBarTitle}
        backButtonTestID={general.navigationBarCloseButton}
      />
      <ImageViewer uri={route.params.nft.url} width={0} height={0} />
    </View>
  );
}

/**
 * The viewer comes after the bar and would be drawn over it wherever the two overlap, so zIndex
 * lifts the bar. The overflow setting clips whatever would reach past the screen's edges.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.darkPurple },
  bar: { zIndex: 1 },
});
