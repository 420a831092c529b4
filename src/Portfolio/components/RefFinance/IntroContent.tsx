/*
 * Introduces the swap service before its page is opened: a picture, a heading, a short text and,
 * at the bottom, a button with a notice under it. It keeps no state, and pressing the button does
 * no more than call the function it was given.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import illustration from 'assets/images/trade/ref_finance_logo.webp';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { tradeScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GlowingButton } from 'src/shared/ui/GlowingButton';

/**
 * The line break in the title is part of the message, so each translation decides where its own
 * heading breaks.
 */
const messages = {
  title: {
    id: 'Portfolio.components.RefFinance.IntroContent.title',
    defaultMessage: 'Swap crypto with\nREF Finance',
  },
  description: {
    id: 'Portfolio.components.RefFinance.IntroContent.description',
    defaultMessage: 'Trade crypto easily from Roziv Wallet using the best DEX available on NEAR',
  },
  action: { id: 'Portfolio.components.RefFinance.IntroContent.action', defaultMessage: 'Start trading' },
  footnote: {
    id: 'Portfolio.components.RefFinance.IntroContent.footnote',
    defaultMessage:
      'By proceeding, I understand that these services are powered by third-party API providers',
  },
};

/**
 * The safe area's inset is added to the spacing, not used in its place: a phone without an inset
 * still keeps `rem(16)` below the notice. The picture is hidden from screen readers, since the
 * heading already says what the screen is about.
 */
export const IntroContent = ({ onStart }: { onStart: () => void }) => (
  <View style={[styles.column, { paddingBottom: useSafeAreaInsets().bottom + rem(16) }]}>
    <FastImage source={illustration} resizeMode="contain" aria-hidden style={styles.illustration} />
    <TextStyles.TitleL role="heading" style={styles.centred}>
      <FormattedMessage {...messages.title} />
    </TextStyles.TitleL>
    <TextStyles.BodyM style={styles.centred}>
      <FormattedMessage {...messages.description} />
    </TextStyles.BodyM>
    <View style={styles.end}>
      <GlowingButton glowColor={Colors.pink} onPress={onStart} testID={tradeScreen.startTradingButton}>
        <FormattedMessage {...messages.action} />
      </GlowingButton>
      <TextStyles.Footnote style={[styles.centred, styles.footnote]}>
        <FormattedMessage {...messages.footnote} />
      </TextStyles.Footnote>
    </View>
  </View>
);

/**
 * The automatic top margin of `end` takes up the free height and so pushes the button to the
 * bottom. `alignSelf` gives that block the full width, which the column's centring would otherwise
 * deny it. The picture's width follows from its height through the ratio, so it isn't distorted
 * when it shrinks.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: rem(12), paddingHorizontal: rem(24) },
  // Gives way on small screens.
  illustration: { height: '51.5%', flexShrink: 1, aspectRatio: 157 / 168 },
  centred: { textAlign: 'center' },
  end: { marginTop: 'auto', gap: rem(16), alignSelf: 'stretch' },
  footnote: { color: Colors.white60 },
});
