/*
 * Fills the screen with an illustration, a logo, a short notice and one button that goes back. It
 * loads nothing and keeps no state.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import illustration from 'assets/images/trade/empty_trade_state.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { ButtonType, TastyButton } from 'src/shared/ui/TastyButton';
import { RefFinanceLogo } from '../../components/RefFinance/icons';
import { UpturnedBackground } from './UpturnedBackground';

/**
 * The title's line break is part of the message, so a translation has to carry its own.
 */
const messages = {
  title: {
    id: 'Portfolio.screens.RefFinanceTrade.Maintenance.title',
    defaultMessage: 'Trade under\nmaintenance',
  },
  description: {
    id: 'Portfolio.screens.RefFinanceTrade.Maintenance.description',
    defaultMessage: 'Come back soon',
  },
  action: { id: 'Portfolio.screens.RefFinanceTrade.Maintenance.action', defaultMessage: 'I understand' },
};

/** Stands in place of the swap while the partner's page can't be used. */
export function Maintenance() {
  // No navigation bar is drawn here, which leaves the button as the way out that the page itself
  // offers.
  const { goBack } = useAppNavigation();
  // Without a bar the page keeps clear of the system's edges by itself. With a bottom inset of 34
  // the padding is 34 + `rem(16)`; with none, `rem(16)` still separates the button from the edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + rem(16) }]}>
      <UpturnedBackground />
      <FastImage source={illustration} resizeMode="contain" aria-hidden style={styles.illustration} />
      <View style={styles.column}>
        <View style={styles.badge}>
          <RefFinanceLogo />
        </View>
        <TextStyles.TitleL role="heading" style={styles.centred}>
          <FormattedMessage {...messages.title} />
        </TextStyles.TitleL>
        <TextStyles.BodyM style={styles.centred}>
          <FormattedMessage {...messages.description} />
        </TextStyles.BodyM>
        <TastyButton type={ButtonType.SECONDARY} onPress={goBack} style={styles.action}>
          <TextStyles.CalloutL style={styles.onWhite}>
            <FormattedMessage {...messages.action} />
          </TextStyles.CalloutL>
        </TastyButton>
      </View>
    </View>
  );
}

/**
 * At a width of 375 the illustration is 375 × 121 / 125 = 363 high. On a short screen `flexShrink`
 * lets it give up height in favour of the text, and `contain` then keeps the picture whole.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'space-between' },
  illustration: { width: '100%', aspectRatio: 125 / 121, flexShrink: 1 },
  column: { alignItems: 'center', gap: rem(12), paddingHorizontal: rem(24) },
  badge: {
    paddingHorizontal: rem(14),
    paddingVertical: rem(8),
    borderRadius: rem(20),
    backgroundColor: Colors.white10,
  },
  centred: { textAlign: 'center' },
  onWhite: { color: Colors.darkPurple },
  action: { alignSelf: 'stretch', marginTop: rem(12) },
});
