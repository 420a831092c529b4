/*
 * Shows the booster that was bought, with its details and a button that leaves the screen. The
 * payment screen comes here directly when the card is already past payment, and the opening comes
 * here when its show is over. Both replace themselves, so going back leads to the screen from
 * which the payment was opened.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import background from 'assets/images/topUp/bg_balance_boosters.webp';
import booster from 'assets/images/topUp/booster_card_12.webp';
import glow from 'assets/images/topUp/booster_card_bg.webp';
import { rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { fadeIn } from '../../components/Boosters/fadeIn';
import { Button } from '../../components/Boosters/Offer/Button';
import { Details } from '../../components/Boosters/Offer/Details';
import { useBalanceBoostersCard } from '../../hooks/useBalanceBoostersCard';

const messages = {
  action: { id: 'TopUp.screens.Boosters.BoostersStatus.action', defaultMessage: 'Back to home' },
};

/**
 * Made once, outside the component, so that a new render doesn't bring a new animation.
 */
const appearing = fadeIn(200);

export function BoostersStatus() {
  const { top, bottom } = useSafeAreaInsets();
  const { goBack } = useAppNavigation();
  // Undefined until the card is there, and also while the offer is switched off, since the hook
  // then skips its query. The background and the button show regardless, so there is a way out
  // without a card.
  const { card } = useBalanceBoostersCard();
  return (
    <View style={styles.screen}>
      <FastImage source={background} resizeMode="cover" style={styles.fill} />
      <ScrollView bounces={false} contentContainerStyle={[styles.column, { paddingTop: top }]}>
        {card && (
          <>
            <Animated.View style={[styles.stage, appearing]}>
              <FastImage source={glow} style={styles.glow} />
              <FastImage source={booster} style={styles.booster} />
            </Animated.View>
            <Details card={card} />
          </>
        )}
      </ScrollView>
      <Button onPress={goBack} style={[styles.button, { marginBottom: bottom + rem(12) }]}>
        <FormattedMessage {...messages.action} />
      </Button>
    </View>
  );
}

/**
 * The column grows to the height of the screen and sets its content at the bottom; when the
 * content is taller, it scrolls. The glow is larger than the booster and placed absolutely, so it
 * takes up no room, and the column cuts off what sticks out.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  column: { flexGrow: 1, justifyContent: 'flex-end', paddingHorizontal: rem(16), overflow: 'hidden' },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: rem(40) },
  glow: { position: 'absolute', width: rem(535), height: rem(527) },
  booster: { width: rem(201), height: rem(300) },
  button: { marginTop: rem(10), marginHorizontal: rem(16) },
});
