/*
 * Lets the user search a list of fiat currencies and pick one, then carries the pick to another
 * screen. The typed text is local state; the shown rows are derived from it and from the fetched
 * metadata. A tapped tile hands its code to a single handler, which looks at the route's params to
 * decide where the choice goes. When there are no rows, the state of the reading decides whether
 * the user is told that the currency is unsupported or that the list isn't there.
 */
import { useMemo, useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { FlatList, Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import notebook from 'assets/images/trade/notebook.webp';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { CurrencyTile } from '../../components/Trade/TokenSelection/CurrencyTile';
import { useFiatMetadata } from '../../hooks/Trade/useFiatMetadata';
import { PaymentMethodType } from '../../trade/records';

const messages = {
  title: {
    id: 'Portfolio.screens.Trade.FiatPaymentMethodSelection.title',
    defaultMessage: 'Supported currencies',
  },
  placeholder: {
    id: 'Portfolio.screens.Trade.FiatPaymentMethodSelection.placeholder',
    defaultMessage: 'Search currency',
  },
  dontSupport: {
    id: 'Portfolio.screens.Trade.FiatPaymentMethodSelection.dontSupport',
    defaultMessage: 'We don’t support{br}that currency yet',
  },
};

/** All currencies to choose from, with a search. */
export function FiatPaymentMethodSelection({ route }: ScreenProps<'FiatPaymentMethodSelection'>) {
  const { goBack, navigate } = useAppNavigation();
  const intl = useIntl();
  const { bottom } = useSafeAreaInsets();
  // `data.fullList` is filtered on every state of the reading, so it has to be an array even
  // before anything has been read. `reading` matters here just when no row is left to show.
  const { data, reading } = useFiatMetadata();
  const [search, setSearch] = useState('');
  const input = useRef<TextInput>(null);

  // Matches the text anywhere in the symbol or the name, without regard to case: "EU" becomes "eu"
  // and finds a symbol "EUR" as well as a name "Euro". An empty search keeps the full list, since
  // every string includes the empty one. The source list's order is kept.
  const found = useMemo(() => {
    const text = search.toLowerCase();
    return data.fullList.filter(({ symbol, name }) =>
      [symbol, name].some((word) => word.toLowerCase().includes(text)),
    );
  }, [data.fullList, search]);

  // Upper-cases the code first, so both destinations get the same form: "eur" travels as "EUR".
  // The topic flow returns early and sends the bare code along with its topic id; anything else,
  // missing params included, goes on to the amount screen with a fiat payment method.
  const choose = (code: string) => {
    const symbol = code.toUpperCase();
    if (route.params?.selectionFlow === 'TOPIC') {
      return navigate('Topic', { topicId: route.params.topicId, currencyCode: symbol });
    }
    const paymentMethod = { type: PaymentMethodType.FIAT, symbol };
    navigate('TradeAmountSelection', { paymentMethod });
  };

  // The search box around the input is pressable so that a tap on the icon or the padding focuses
  // the field, yet it isn't an accessibility element itself, which would hide the input within it.
  // `keyboardShouldPersistTaps` lets a tile take the first tap while the keyboard is open, instead
  // of that tap merely closing it. Symbols serve as list keys and so must be unique.
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
      />
      <Pressable accessible={false} onPress={() => input.current?.focus()} style={styles.search}>
        <Icon type={IconType.SEARCH} />
        <TextInput
          ref={input}
          value={search}
          onChangeText={setSearch}
          onSubmitEditing={() => Keyboard.dismiss()}
          placeholder={intl.formatMessage(messages.placeholder)}
          aria-label={intl.formatMessage(messages.placeholder)}
          placeholderTextColor={Colors.white60}
          keyboardType="ascii-capable"
          returnKeyType="search"
          enablesReturnKeyAutomatically
          autoCorrect={false}
          autoCapitalize="none"
          autoComplete="off"
          style={styles.input}
        />
      </Pressable>
      <FlatList
        data={found}
        keyExtractor={({ symbol }) => symbol}
        renderItem={({ item }) => <CurrencyTile currency={item} onPress={choose} testID={item.symbol} />}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + rem(16) }]}
        ListEmptyComponent={reading.isKnown ? <Unsupported /> : <UnreadPage reading={reading} />}
      />
      <KeyboardAvoidingView />
    </>
  );
}

const Unsupported = () => (
  <View style={styles.card}>
    <FastImage source={notebook} aria-hidden style={styles.picture} />
    <TextStyles.CalloutL style={styles.text}>
      <FormattedMessage {...messages.dontSupport} />
    </TextStyles.CalloutL>
  </View>
);

/**
 * `minWidth: 0` lets the input shrink beside the icon when space is tight, and `flexGrow` on the
 * list lets its content fill the height when there are few rows or none.
 */
const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(8),
    minHeight: rem(44),
    marginHorizontal: rem(16),
    marginBottom: rem(16),
    paddingHorizontal: rem(12),
    borderWidth: 1,
    borderRadius: rem(8),
    borderColor: Colors.white30,
  },
  input: { flex: 1, minWidth: 0, color: Colors.white, fontSize: rem(12), fontFamily: 'Inter-Medium' },
  list: { flexGrow: 1, gap: rem(6), paddingHorizontal: rem(16) },
  card: {
    alignItems: 'center',
    gap: rem(12),
    padding: rem(20),
    borderWidth: 1,
    borderRadius: rem(16),
    borderColor: Colors.white10,
    backgroundColor: Colors.white10,
  },
  picture: { width: rem(203), height: rem(200) },
  text: { textAlign: 'center' },
});
