/*
 * Shows one item in full, under a navigation bar with a close button. The item comes with the
 * route and is either the game's own legs or an external NFT; isLegs tells them apart for the
 * title and for the link. The content below only reports presses, while tracking, links and
 * navigation are handled here.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { analytics } from 'src/shared/analytics/analytics';
import { openUrl } from 'src/shared/links/openUrl';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType, NavigationBarSize } from 'src/shared/ui/NavigationBar/types';
import { NftItemDetailsContent } from './NftItemDetailsContent';
import { nftEvent } from '../events';
import { getCollectionPage } from '../store/getCollectionPage';
import { isLegs } from '../store/nftsSlice';

const messages = {
  legsInformation: {
    id: 'Nft.components.NftItemDetails.legsInformation',
    defaultMessage: 'Legs Information',
  },
};

export function NftItemDetails({ route }: ScreenProps<'NftItemDetails'>) {
  const { item } = route.params;
  const { goBack, navigate } = useAppNavigation();

  // Tracks the click before it leaves the screen, for both kinds of item.
  const close = () => {
    analytics.trackEvent(nftEvent.NFT_BATTLE_LEGSINFO_CLOSE_CLICK);
    goBack();
  };
  // The click is tracked even if no page opens. Legs are ruled out first, so getCollectionPage
  // gets external items only.
  const explore = () => {
    analytics.trackEvent(nftEvent.NFT_GALLERY_EXPLORE_CLICKED);
    const page = isLegs(item) ? undefined : getCollectionPage(item);
    // An item without a page ends here quietly. The void marks that nobody waits for the promise.
    if (page) void openUrl(page);
  };

  // For an external item the title is false, so the bar gets no text.
  return (
    <>
      <NavigationBar
        size={NavigationBarSize.SMALL}
        title={isLegs(item) && <FormattedMessage {...messages.legsInformation} />}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={close}
        style={styles.bar}
        backButtonTestID={general.navigationBarCloseButton}
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <NftItemDetailsContent
          item={item}
          handleOpenPress={explore}
          onNftTap={(nft) => navigate('RozivNftViewer', { nft })}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ bar: { height: NAV_BAR_HEIGHT } });
