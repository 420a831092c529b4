/*
 * Shows the heading of the asset list and, when the portfolio config turns detailed cards on, the
 * chip that names the list's look.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { usePortfolioConfig } from 'src/Portfolio/hooks/usePortfolioConfig';
import { TextStyles, rem } from 'src/shared/design';
import { Button } from './Button';

const messages = {
  yours: {
    id: 'MultichainPortfolio.components.Portfolio.SectionHeader.index.yours',
    defaultMessage: 'Assets',
  },
};

export function SectionHeader() {
  const { isDetailedCardsEnabled } = usePortfolioConfig();
  return (
    <View style={styles.row}>
      <TextStyles.TitleS role="heading">
        <FormattedMessage {...messages.yours} />
      </TextStyles.TitleS>
      {isDetailedCardsEnabled && <Button />}
    </View>
  );
}

/**
 * The minimum height keeps the row at rem(32) or more whether or not the chip is there to fill it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rem(12),
    minHeight: rem(32),
  },
});
