/*
 * Frames the portfolio with a heading and top tabs, one for tokens and, if the feature is on, one
 * for NFTs. The same screen serves as the start of a tab and as a page further down a stack, and
 * its top edge differs between the two.
 */
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { TopTabs, topTabOptions } from 'src/shared/navigation/TopTabs';
import { useIsStartOfTab } from 'src/shared/navigation/useIsStartOfTab';
import { Heading } from 'src/shared/ui/Heading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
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
  // Used as a margin just at the start of the tab, where no navigation bar is drawn above the
  // heading. Elsewhere the bar takes that place and brings the way back.
  const { top } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  // When this is false the navigator gets `false` in place of a screen, which it skips, so the NFT
  // route doesn't exist then and can't be navigated to.
  const hasNftTab = useNftFeature();
  // The home's stack holds this screen too, without the tab bar.
  const isStartOfTab = useIsStartOfTab();
  // `TopBar` is rendered as an element inside the `tabBar` function, so that hooks in it belong to
  // its own component.
  return (
    <View style={[styles.screen, isStartOfTab && { marginTop: top }]}>
      {!isStartOfTab && <NavigationBar leftButtonType={LeftButtonType.BACK} onLeftButtonPress={goBack} />}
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
