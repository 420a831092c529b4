/*
 * Shows the features carousel and both forms of the banner, with and without the companion app,
 * under the feature flags.
 */
import { StyleSheet, View } from 'react-native';
import { Banner } from 'src/Authentication/components/RavovozodUpsell/Banner';
import { FeaturesCarousel } from 'src/Authentication/components/RavovozodUpsell/FeaturesCarousel';
import { FeatureFlags } from '../FeatureFlags';
import { Page, Shelf } from '../Shelf';

export default function RavovozodUpsell() {
  return (
    <FeatureFlags>
      <Page>
        <Shelf title="features">
          <View style={styles.room}>
            <FeaturesCarousel />
          </View>
        </Shelf>
        <Shelf title="with and without the companion app">
          <Banner hasVazApp onPress={() => undefined} />
          <Banner hasVazApp={false} onPress={() => undefined} />
        </Shelf>
      </Page>
    </FeatureFlags>
  );
}

/**
 * The carousel gets a box of fixed height, so its room here does not depend on the length of its
 * content.
 */
const styles = StyleSheet.create({ room: { height: 400 } });
