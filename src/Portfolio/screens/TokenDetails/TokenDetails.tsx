/*
 * Shows one token in full: its card and actions, the balance breakdown, recent transactions, the
 * price and a description. The route gives just the symbol, and useTokenDetails turns it into the
 * data for the sections. A section without data is left out, apart from the price, which stays in
 * place. If the token has no name, the user is taken back to the portfolio.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, type ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { general, portfolioScreen } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { BalanceBreakdown } from '../../components/FT/BalanceBreakdown/BalanceBreakdown';
import { Card } from '../../components/FT/Card';
import { Description } from '../../components/FT/Description';
import { DetailsActions } from '../../components/FT/DetailsActions';
import { Price } from '../../components/FT/Price';
import { RecentTransactions } from '../../components/FT/RecentTransactions';
import { usePriceFetching } from '../../hooks/usePriceFetching';
import { useTokenDetails } from '../../hooks/useTokenDetails';

/**
 * The title is nothing but the name, passed through unchanged. In the description's heading
 * {network} is filled with the token's name too, so a token named Near gives 'What is Near'.
 */
const messages = {
  title: { id: 'Portfolio.screens.TokenDetails.TokenDetails.title', defaultMessage: '{ name }' },
  breakdown: {
    id: 'Portfolio.screens.TokenDetails.TokenDetails.breakdown',
    defaultMessage: 'Balance Breakdown',
  },
  transactions: {
    id: 'Portfolio.screens.TokenDetails.TokenDetails.transactions',
    defaultMessage: 'Transactions',
  },
  price: { id: 'Portfolio.screens.TokenDetails.TokenDetails.price', defaultMessage: 'Price' },
  description: {
    id: 'Portfolio.screens.TokenDetails.TokenDetails.description',
    defaultMessage: 'What is {network}',
  },
};

export function TokenDetails({ route }: ScreenProps<'TokenDetails'>) {
  const { symbol } = route.params;
  const intl = useIntl();
  const { navigate, goBack } = useAppNavigation();
  // These values decide which sections appear: a breakdown must be present, transactions must not
  // be empty, and the description must not be an empty string. The last is turned into a boolean
  // in the markup, since React Native doesn't accept a bare string outside a text element.
  const { name, balanceBreakdown, transactions, price, description } = useTokenDetails(symbol);
  // Keeps the end of the list clear of the system's bottom area. The inset differs by device, so
  // it is added at render: an inset of 34 gives 34 + rem(20).
  const paddingBottom = useSafeAreaInsets().bottom + rem(20);
  usePriceFetching();

  // The server may stop listing a token.
  useFocusEffect(
    useCallback(() => {
      // Checked on focus, and again if the name changes while the screen is focused. A plain
      // effect would also run beneath another screen and pull the user away from it.
      if (!name) navigate('Portfolio');
    }, [name, navigate]),
  );

  return (
    <>
      <NavigationBar
        title={intl.formatMessage(messages.title, { name })}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
        testID={portfolioScreen.tokenDetailsScrollView}
      >
        <Card symbol={symbol} />
        <DetailsActions symbol={symbol} style={styles.actions} />
        {balanceBreakdown && (
          <Section title={intl.formatMessage(messages.breakdown)}>
            <BalanceBreakdown value={balanceBreakdown} />
          </Section>
        )}
        {transactions.length > 0 && (
          <Section title={intl.formatMessage(messages.transactions)}>
            <RecentTransactions transactions={transactions} />
          </Section>
        )}
        <Section title={intl.formatMessage(messages.price)}>
          <Price symbol={symbol} exchangeRate={price.usd} dailyChange={price.usd_24h_change} />
        </Section>
        {!!description && (
          <Section title={intl.formatMessage(messages.description, { network: name })}>
            <Description value={description} symbol={symbol} />
          </Section>
        )}
      </ScrollView>
    </>
  );
}

/**
 * Declared after its use, which works because TokenDetails reads it while rendering, when the
 * module has been evaluated.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <TextStyles.CalloutL role="heading" testID={portfolioScreen.sectionTitle}>
      {title}
    </TextStyles.CalloutL>
    {children}
  </View>
);

/**
 * Each section carries its own top margin, so one that is left out leaves no gap behind.
 */
const styles = StyleSheet.create({
  content: { paddingTop: rem(8), paddingHorizontal: rem(16) },
  actions: { marginTop: rem(12) },
  section: { gap: rem(12), marginTop: rem(28) },
});
