import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { cut } from 'src/utils/decimal';

const messages = {
  title: { id: 'shared.ui.FeeableAction.Quote.GasFees.Footer.title', defaultMessage: 'Insufficient balance' },
  available: {
    id: 'shared.ui.FeeableAction.Quote.GasFees.Footer.available',
    defaultMessage: 'Available: <Bold>{roziv}{amount, number, ::.####}</Bold>',
  },
};

/** Says what there is to spend, in whole tokens, when that doesn't cover the quote. */
export const Footer = memo(function Footer({ available }: { available: string }) {
  return (
    <LinearGradient
      colors={['rgba(247, 207, 81, 1)', 'rgba(229, 170, 54, 1)']}
      start={leftMiddle}
      end={rightMiddle}
      style={styles.band}
    >
      <TextStyles.CalloutM style={styles.text}>
        <FormattedMessage {...messages.title} />
      </TextStyles.CalloutM>
      <TextStyles.Footnote style={styles.text}>
        <FormattedMessage {...messages.available} values={{ amount: cut(available, 4).toString(), Bold }} />
      </TextStyles.Footnote>
    </LinearGradient>
  );
});

const Bold = (chunks: ReactNode) => (
  <TextStyles.CalloutM key="bold" style={styles.text}>
    {chunks}
  </TextStyles.CalloutM>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    columnGap: rem(12),
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
  },
  text: { color: Colors.darkPurple },
});
