/*
 * Shows one pair of legs from the route params, with its picture, details, description and traits,
 * and offers the next level when there is one. The pair is a snapshot, while the balance comes
 * from a hook and may change as the screen stays open. A swipe on the bottom panel compares the
 * two: with enough coins the LevelUp screen takes this one's place, and otherwise a popup offers
 * to top up. At the highest level the panel is missing, and the scrolled content keeps clear of
 * the screen's bottom edge itself.
 */
import { useRef, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';
import { FadingEdges } from 'platform/fadingEdges';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general, heroScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType, NavigationBarSize } from 'src/shared/ui/NavigationBar/types';
import { onLine } from 'src/shared/ui/onLine';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import type { PopupButton } from '../components/ConfirmationPopup';
import { ErrorPopup, type ErrorPopupHandle } from '../components/ErrorPopup';
import { LegsInfoDetails } from '../components/LegsInfo/LegsInfoDetails';
import { LegsInfoLevel } from '../components/LegsInfo/LegsInfoLevel';
import { LegsInfoMaxLevel } from '../components/LegsInfo/LegsInfoMaxLevel';
import { LegsTrait } from '../components/LegsInfo/LegsTrait';
import { NftBattleV2Background } from '../components/NftBattleV2Background';
import { BattleCoinLogoIcon } from '../components/shared/BattleCoinLogoIcon';
import { useBattleCoinsExchangeFeature } from '../hooks/useBattleCoinsExchangeFeature';
import { useBattleCoinsBalance } from '../hooks/usePlayer';

/**
 * The price is written with at most two decimals and no padding: in English 12.5 stays 12.5 and
 * 12.346 becomes 12.35. The white tag in the first action text is filled by a function of that
 * name in the values, so tag and key must stay the same in translations; the disabled text has no
 * such tag and needs no function.
 */
const messages = {
  title: { id: 'Nft.screens.LegsInfo.title', defaultMessage: 'Legs Stats' },
  description: { id: 'Nft.screens.LegsInfo.description', defaultMessage: 'Description' },
  traits: { id: 'Nft.screens.LegsInfo.traits', defaultMessage: 'Traits' },
  action: {
    id: 'Nft.screens.LegsInfo.action',
    defaultMessage: 'Level up <white>{bcLogo} {price, number, ::.##}</white>',
  },
  actionDisabled: {
    id: 'Nft.screens.LegsInfo.actionDisabled',
    defaultMessage: 'Level up {bcLogo} {price, number, ::.##}',
  },
  notEnoughBattleCoinsPopupTitle: {
    id: 'Nft.screens.LegsInfo.notEnoughBattleCoinsPopupTitle',
    defaultMessage: 'Not enough Battle Coins',
  },
  notEnoughBattleCoinsPopupSubtitle: {
    id: 'Nft.screens.LegsInfo.notEnoughBattleCoinsPopupSubtitle',
    defaultMessage: 'To level up, please top up',
  },
  notEnoughBattleCoinsPopupButton: {
    id: 'Nft.screens.LegsInfo.notEnoughBattleCoinsPopupButton',
    defaultMessage: 'Top Up',
  },
};

/** All about one pair, as it was when the screen opened, and the way to its next level. */
export function LegsInfo({ route }: ScreenProps<'LegsInfo'>) {
  const { legs } = route.params;
  // Missing at the highest level, and the layout turns on that: the level block, the bottom panel
  // and the padding under the content all depend on it.
  const next = legs.next_level;
  const { goBack, replace } = useAppNavigation();
  const balance = useBattleCoinsBalance();
  const { isExchangeEnabled } = useBattleCoinsExchangeFeature();
  const { bottom } = useSafeAreaInsets();
  // Filled only while the next level is unlocked, because the swipeable button is not drawn
  // otherwise; hence the optional call on it.
  const swipe = useRef<SwipeHandle>(null);
  const popup = useRef<ErrorPopupHandle>(null);

  // Having exactly the price is enough: with a price of 100, a balance of 100 goes on and 99
  // brings up the popup. Nothing is paid here; the purchase belongs to the LevelUp screen.
  const levelUp = () => {
    if (!next) return;
    // Replacing, not pushing, takes this snapshot out of the history, so going back cannot land on
    // the pair as it was before the purchase.
    if (balance >= next.price) return replace('LevelUp', { legs });
    // The swipe has been completed but the screen stays, so the button is put back for another
    // try.
    swipe.current?.reset();
    popup.current?.show({
      title: messages.notEnoughBattleCoinsPopupTitle,
      subtitle: messages.notEnoughBattleCoinsPopupSubtitle,
      buttonText: messages.notEnoughBattleCoinsPopupButton,
      buttonComponent: TopUpButton,
      // With the exchange switched off, the press leads to no other screen.
      onButtonPress: () => isExchangeEnabled && replace('CurrencyExchange'),
    });
  };

  // The panel follows the scroll view in the column and takes the bottom inset when it is there.
  // Without it the inset goes to the content: an inset of 34 gives 34 plus the scaled 24. The bar
  // is drawn after the scroll view, so the picture slides beneath its gradient. A next level with
  // a status other than unlocked gets a plain view, which has no gesture and so cannot reach
  // levelUp. Traits are keyed by type, which has to be unique within a pair.
  return (
    <View style={styles.screen}>
      <NftBattleV2Background isCalm />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, !next && { paddingBottom: bottom + rem(24) }]}
        testID={heroScreen.legsInfoScrollView}
      >
        <FadingEdges style={styles.picture}>
          <FastImage
            source={{ uri: legs.url }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            testID={heroScreen.rozivNft}
          />
        </FadingEdges>
        <LegsInfoDetails legs={legs} style={[styles.block, styles.details]} />
        {next ? (
          <LegsInfoLevel legs={legs} style={styles.block} />
        ) : (
          <LegsInfoMaxLevel style={styles.block} />
        )}
        <View style={styles.block}>
          <Heading>
            <FormattedMessage {...messages.description} />
          </Heading>
          <TextStyles.BodyS style={styles.description} testID={heroScreen.description}>
            {legs.collection?.description}
          </TextStyles.BodyS>
        </View>
        <View style={[styles.block, styles.traits]}>
          <Heading>
            <FormattedMessage {...messages.traits} />
          </Heading>
          {legs.traits.map((trait) => (
            <LegsTrait key={trait.type} trait={trait} />
          ))}
        </View>
      </ScrollView>
      <LinearGradient colors={['rgba(14, 7, 38, 0.9)', 'rgba(14, 7, 38, 0)']} style={styles.bar}>
        <NavigationBar
          size={NavigationBarSize.SMALL}
          title={<FormattedMessage {...messages.title} />}
          leftButtonType={LeftButtonType.BACK}
          onLeftButtonPress={goBack}
          testID={general.navigationBar}
          backButtonTestID={general.navigationBarBackButton}
          style={styles.barRow}
        />
      </LinearGradient>
      {next && (
        <View style={[styles.action, { paddingBottom: bottom + rem(16) }]}>
          {next.status === 'unlocked' ? (
            <SwipeableButton ref={swipe} onSwipe={levelUp}>
              <TextStyles.CalloutL style={styles.dim}>
                <FormattedMessage
                  {...messages.action}
                  values={{ price: next.price, bcLogo: <Logo key="logo" tint={Colors.white} />, white }}
                />
              </TextStyles.CalloutL>
            </SwipeableButton>
          ) : (
            <View style={styles.locked} testID={heroScreen.actionDisabled}>
              <TextStyles.CalloutL style={styles.faint}>
                <FormattedMessage
                  {...messages.actionDisabled}
                  values={{ price: next.price, bcLogo: <Logo key="logo" tint={Colors.white30} /> }}
                />
              </TextStyles.CalloutL>
            </View>
          )}
        </View>
      )}
      <ErrorPopup ref={popup} />
    </View>
  );
}

const Heading = ({ children }: { children: ReactNode }) => (
  <TextStyles.CalloutL role="heading" testID={heroScreen.descriptionHeader}>
    {children}
  </TextStyles.CalloutL>
);

/**
 * Sits within the line of text. It is passed to the messages with a key, because the formatted
 * text becomes an array of React nodes.
 */
const Logo = ({ tint }: { tint: string }) => (
  <BattleCoinLogoIcon width={rem(16)} height={rem(16)} tint={tint} style={styles.logo} />
);

/**
 * The popup's props are spread last, so they win over the colour and the icon set here.
 */
const TopUpButton: PopupButton = (props) => (
  <Button
    color={ButtonColor.WHITE}
    icon={<BattleCoinLogoIcon aria-label="" width={rem(24)} height={rem(24)} tint={Colors.black} />}
    {...props}
  />
);

/**
 * The details come after the block in their style array, so their negative top margin replaces the
 * block's and pulls them up over the lower edge of the picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: rem(24) },
  bar: { position: 'absolute', top: 0, width: '100%' },
  barRow: { height: NAV_BAR_HEIGHT },
  // It reaches behind the bar.
  picture: { width: '100%', aspectRatio: 1 },
  block: { marginHorizontal: rem(16), marginTop: rem(16) },
  details: { marginTop: -rem(20) },
  description: { marginTop: rem(6), color: Colors.white80 },
  traits: { gap: rem(8) },
  action: {
    padding: rem(16),
    borderTopStartRadius: rem(24),
    borderTopEndRadius: rem(24),
    backgroundColor: '#181429',
  },
  locked: {
    alignItems: 'center',
    justifyContent: 'center',
    height: rem(60),
    borderRadius: rem(30),
    backgroundColor: Colors.white5,
  },
  dim: { color: Colors.white60 },
  faint: { color: Colors.white30 },
  white: { color: Colors.white },
  logo: onLine(16),
});

/**
 * Has to stay below the styles: it reads them as the module loads, while the components above read
 * theirs at render.
 */
const white = chunk(TextStyles.CalloutL, styles.white);
