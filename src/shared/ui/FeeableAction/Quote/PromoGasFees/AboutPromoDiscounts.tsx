/*
 * Shows a full-screen page that explains promos and gas fees. The exported screen handles
 * navigation: it registers its way back as the one that closes the topmost sheet, and sends the
 * page through a portal. The page itself gets that way back as a prop and otherwise holds only
 * layout and fixed texts.
 */
import { useNavigation } from '@react-navigation/native';
import { Portal } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import gift from 'assets/images/promo/gift.webp';
import pattern from 'assets/images/pattern.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useMountedSheet } from 'src/shared/navigation/openSheets';
import { Background } from '../../../Background/Background';
import { FastImage } from '../../../FastImage/FastImage';
import { NavigationBar } from '../../../NavigationBar/NavigationBar';
import { LeftButtonType } from '../../../NavigationBar/types';

/**
 * `title` belongs to the navigation bar. The numbered entries form pairs, `title1` with `body1`
 * and `title2` with `body2`.
 */
const messages = {
  title: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.AboutPromoDiscounts.title',
    defaultMessage: 'Your welcome gift',
  },
  title1: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.AboutPromoDiscounts.title1',
    defaultMessage: 'What are active promos?',
  },
  body1: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.AboutPromoDiscounts.body1',
    defaultMessage:
      'Promos are a limited number of fee-discounted transactions granted to you for using the ROZIV Wallet. Once depleted, standard transactions fees will apply. Paying your fees in $ROZIV is still the most economical method!',
  },
  title2: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.AboutPromoDiscounts.title2',
    defaultMessage: 'What is a gas fee?',
  },
  body2: {
    id: 'shared.ui.FeeableAction.Quote.PromoGasFees.AboutPromoDiscounts.body2',
    defaultMessage:
      'A gas fee is a small fee you pay to complete a transaction on any blockchain, like when you claim or send your $ROZIV tokens. Think of it like a tiny service charge to help process your action on the network.',
  },
};

/** Explains promos and gas fees. It lies over everything, also over the sheet that the fee widget may stand in. */
export function AboutPromoDiscounts() {
  // Going back unmounts this screen, and the portal's content goes with it.
  const { goBack } = useNavigation();
  // Otherwise the phone's button would close the sheet beneath, and a link's screen would open there.
  useMountedSheet({ close: goBack });
  // The name has to match a mounted portal host, or the page has nowhere to appear.
  return (
    <Portal hostName="Root">
      <Explanation onBack={goBack} />
    </Portal>
  );
}

/**
 * Takes `onBack` as a prop because the portal renders its children at the host, outside this
 * screen's navigation context. Calling `useNavigation` in here would not reach the same screen.
 */
function Explanation({ onBack }: { onBack: () => void }) {
  // Added to the scroll padding below, so that the last section can be scrolled clear of the
  // system's bottom bar. With an inset of 34 the padding is 34 + rem(24).
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={StyleSheet.absoluteFill}>
      <Background />
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={onBack}
        title={<FormattedMessage {...messages.title} />}
      />
      <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom + rem(24) }}>
        <View style={styles.picture}>
          <FastImage source={pattern} style={styles.pattern} />
          <FastImage source={gift} resizeMode="contain" style={styles.gift} />
        </View>
        <Section title={<FormattedMessage {...messages.title1} />}>
          <FormattedMessage {...messages.body1} />
        </Section>
        <Section title={<FormattedMessage {...messages.title2} />}>
          <FormattedMessage {...messages.body2} />
        </Section>
      </ScrollView>
    </View>
  );
}

/**
 * Both parts are placed inside text components, so they should be text or inline elements.
 */
const Section = ({ title, children }: { title: ReactNode; children: ReactNode }) => (
  <View style={styles.section}>
    <TextStyles.TitleS>{title}</TextStyles.TitleS>
    <TextStyles.BodyM style={styles.body}>{children}</TextStyles.BodyM>
  </View>
);

/**
 * At a width of 345 the picture is 345 * 560 / 690 = 280 high. The pattern takes 114% of that,
 * about 319, and so reaches some 39 below the frame, behind the first section. The gift lies over
 * it, centred by its 10% offset and 80% width.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 690 / 560, marginTop: rem(8) },
  pattern: { width: '100%', height: '114%' },
  gift: { position: 'absolute', top: 0, left: '10%', width: '80%', height: '100%' },
  section: { paddingHorizontal: rem(16), paddingTop: rem(24), gap: rem(8) },
  body: { color: Colors.white60 },
});
