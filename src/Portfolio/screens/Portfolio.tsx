import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { TopTabs, topTabOptions } from 'src/shared/navigation/TopTabs';
import { Heading } from 'src/shared/ui/Heading';
import { TopBar } from 'src/shared/ui/TopBar/TopBar';
import { PortfolioIcon } from '../components/PortfolioIcon';
import { useNftFeature } from '../hooks/useNftFeature';
import { Ft } from './Ft';
import { Nft } from './Nft';

const messages = {
  title: { id: 'Portfolio.screens.Portfolio.title', defaultMessage: 'Portfolio' },
  crypto: { id: 'Portfolio.screens.Portfolio.crypto', defaultMessage: 'Crypto' },
  nft: { id: 'Portfolio.screens.Portfolio.nft', defaultMessage: 'NFT' },
};

export function Portfolio() {
  const intl = useIntl();
  const { top } = useSafeAreaInsets();
  const hasNftTab = useNftFeature();
  return (
    <View style={[styles.screen, { marginTop: top }]}>
      <Heading.Layout style={styles.heading}>
        <Heading.Tab icon={<PortfolioIcon />}>{intl.formatMessage(messages.title)}</Heading.Tab>
      </Heading.Layout>
      <TopTabs.Navigator screenOptions={topTabOptions} tabBar={(props) => <TopBar {...props} />}>
        <TopTabs.Screen
          name="CryptoTab"
          component={Ft}
          options={{ title: intl.formatMessage(messages.crypto) }}
        />
        {hasNftTab && (
          <TopTabs.Screen
            name="NftTab"
            component={Nft}
            options={{ title: intl.formatMessage(messages.nft) }}
          />
        )}
      </TopTabs.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The bar brings the rest of the gap.
  heading: { marginBottom: rem(4) },
});
