import { ScrollView, StyleSheet, View } from 'react-native';

import { loader18White } from 'assets/lottie/loader18White';
import { Animation } from 'platform/animation';

export default function Animations() {
  return (
    <ScrollView>
      <View style={styles.row}>
        <Animation source={loader18White} autoPlay loop style={{ width: 150, height: 50 }} testID="a" />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
