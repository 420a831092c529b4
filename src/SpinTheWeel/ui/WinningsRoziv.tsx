/*
 * Draws a token amount beside a coin picture, under a title chosen by the caller. It is purely a
 * view, shared by the winning popup and the claimed prize on the card.
 */
import type { ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import coin from 'assets/images/wheel/coin.webp';
import { TextStyles, rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';

const messages = {
  amount: { id: 'SpinTheWeel.ui.WinningsRoziv.amount', defaultMessage: '{roziv}{amount, number, ::.##}' },
};

/**
 * The coin is hidden from screen readers because it adds nothing to the text. An amount of 0 is
 * still printed, unlike in the steps view, which drops a zero token line.
 */
export const WinningsRoziv = ({ title, amount }: { title: ReactNode; amount: number }) => (
  <View style={styles.row}>
    <FastImage source={coin} aria-hidden style={styles.coin} />
    <View style={styles.column}>
      <TextStyles.Footnote>{title}</TextStyles.Footnote>
      <TextStyles.TitleM>
        <FormattedMessage {...messages.amount} values={{ amount }} />
      </TextStyles.TitleM>
    </View>
  </View>
);

/**
 * `flexShrink` lets a long title wrap within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: rem(8) },
  coin: { width: rem(48), height: rem(48) },
  column: { flexShrink: 1, gap: rem(2) },
});
