/*
 * Lets the user choose how much to lock in a jar of the given product. The typed text is the one
 * source for the amount: it is parsed again on each render and feeds the profit estimate, the
 * limits and the button. StakingAction decides whether that amount may go on, and an accepted
 * amount is put in the store before the terms screen opens. Switching the product changes the
 * route's parameter, while the text stays in this component's state.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useDurationOfProduct } from '../../hooks/useDurationOfProduct';
import { useJarProductAvailability } from '../../hooks/useJarProductAvailability';
import { useLockableBalance } from '../../hooks/useLockableBalance';
import { useDeFiProductProfit } from '../../hooks/useProfit';
import { getProductApy } from '../../model/maths';
import type { JarProduct } from '../../model/records';
import { jarsActions } from '../../store/jarsSlice';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Button, ButtonColor, ButtonSize, Colors, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppDispatch } from 'src/shared/store/hooks';
import { general, jarCreation, sendSummary } from 'src/shared/testIds';
import { ToastFabric, useToast } from 'src/shared/toasts';
import { Accessory } from 'src/shared/ui/Accessory';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import type { InputHandle } from 'src/shared/ui/AnimatedAmount/useField';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { KeyboardAvoidingScrollView } from 'src/shared/ui/KeyboardAvoidingScrollView';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { BN, cut, type Tokens } from 'src/utils/decimal';
import { JarProfit } from '../shared/JarProfit';
import { looks } from '../shared/looks';
import { ProductSelection } from '../shared/ProductSelection';
import { StakingAction } from './StakingAction';

/**
 * The `::.##` skeleton shows at most two fraction digits, so 12.5 stays 12.5 and 7 stays 7.
 */
const messages = {
  title: { id: 'Grow.components.JarSelectAmount.AmountView.title', defaultMessage: 'Choose Jar amount' },
  available: { id: 'Grow.components.JarSelectAmount.AmountView.available', defaultMessage: 'Available' },
  balance: {
    id: 'Grow.components.JarSelectAmount.AmountView.balance',
    defaultMessage: '{roziv}{balance, number, ::.##}',
  },
  max: { id: 'Grow.components.JarSelectAmount.AmountView.max', defaultMessage: 'MAX' },
  insufficientBalance: {
    id: 'Grow.components.JarSelectAmount.AmountView.insufficientBalance',
    defaultMessage: 'Insufficient balance',
  },
  insufficientBalanceEasterEgg: {
    id: 'Grow.components.JarSelectAmount.AmountView.insufficientBalanceEasterEgg',
    defaultMessage: 'Hmmm... still not enough ROZIV!',
  },
};

const PLAIN_WARNINGS = 3;

/** Gives what warns of a typed amount above the balance, and takes the warning back. */
function useBalanceWarning(balance: BN) {
  // An amount that is not a number compares false both ways, so a cleared field neither raises a
  // toast nor takes one down.
  const { formatMessage } = useIntl();
  const toast = useToast();
  // Kept in a ref because counting must not cause a render; the count starts again when the screen
  // is mounted anew.
  const shown = useRef(0);
  return (amount: BN) => {
    if (amount.lte(balance) && toast.isActive) toast.cleanAll();
    // While a toast is up, further keystrokes above the balance add no second toast, no count and
    // no analytics event.
    if (!amount.gt(balance) || toast.isActive) return;
    // The old count is compared before it goes up, so showings 1 to 3 see 0, 1 and 2 and stay
    // plain, and the fourth and later ones see 3 or more and get the other text.
    const message =
      shown.current++ < PLAIN_WARNINGS ? messages.insufficientBalance : messages.insufficientBalanceEasterEgg;
    toast.show(ToastFabric.error(formatMessage(message)));
    analytics.trackEvent(event.AMOUNT_ERROR_SHOWN, { error: 'insufficient_balance' });
  };
}

interface Props {
  product: JarProduct;
  /** The idle jars are emptied into the new one. */
  withdrawAll?: boolean;
  /** What they bring in. */
  preAmount?: Tokens;
}

export function AmountView({ product, withdrawAll, preAmount }: Props) {
  // Both limits belong to the current product, so they change when another one is picked.
  const { min_amount, max_amount } = product.requirements;
  const dispatch = useAppDispatch();
  const screen = useNavigation<ScreenProps<'JarSelectAmount'>['navigation']>();
  const { navigate, goBack } = useAppNavigation();
  const input = useRef<InputHandle>(null);
  const sheet = useRef<SheetHandle>(null);

  // Tokens from the idle jars count as spendable here: 5 lockable and 3 brought in give 8. A
  // missing or empty preAmount adds nothing.
  const balance = new BN(useLockableBalance()).plus(preAmount || 0);
  const warn = useBalanceWarning(balance);
  // Runs on the first render only, so a later change of balance or product doesn't overwrite what
  // the user typed. Without a preAmount the start is capped by the product: a balance of 50 with a
  // maximum of 20 starts at 20. A preAmount is taken whole, even above that maximum.
  const [text, setText] = useState(() =>
    (preAmount ? new BN(preAmount) : BN.min(balance, max_amount.human)).toString(),
  );
  // Not a number when the text is empty; StakingAction keeps its button disabled for that case.
  const amount = new BN(text);
  // Another product may take less than the idle jars hold.
  const minimum = BN.min(BN.max(min_amount.human, (withdrawAll && preAmount) || 0), max_amount.human);
  // Recomputed from the amount as typed, before any limit is checked.
  const profit = useDeFiProductProfit(balance, amount);
  const duration = useDurationOfProduct(product);

  // The last jar that the product allows is made on a screen above this one, which must not be closed for it.
  const isAvailable = useJarProductAvailability(product);
  // Leaving waits for focus: while another screen covers this one, the product may run out without
  // this screen going back.
  const mustLeave = useIsFocused() && !isAvailable;
  // Navigation is a side effect, so it waits for the commit instead of running during render.
  useEffect(() => {
    if (mustLeave) goBack();
  }, [goBack, mustLeave]);
  // Must stay below every hook call, since React needs the same hooks in the same order on each
  // render.
  if (mustLeave) return null;

  const type = (typed: string) => {
    // The text is stored unparsed, so half-typed input such as "1." is not rewritten under the
    // user's fingers.
    setText(typed);
    warn(new BN(typed));
  };
  const takeAll = () => {
    analytics.trackEvent(event.AMOUNT_MAX_USED);
    // Takes the full balance, not the product's maximum: with 50 available and a maximum of 20 the
    // field shows 50, and StakingAction then names the maximum instead of going on.
    setText(balance.toString());
  };
  const openProducts = () => {
    // The keyboard is closed before the sheet is presented; switchProduct gives the focus back to
    // the field.
    Keyboard.dismiss();
    sheet.current?.present();
  };
  const switchProduct = ({ product_id }: JarProduct) => {
    // Only the route's parameter is set; the new product arrives through the `product` prop, and
    // the limits, duration and profit follow from it.
    screen.setParams({ productId: product_id });
    input.current?.focus();
  };
  // Checks no limits itself and relies on StakingAction being disabled for an amount that won't
  // do.
  const proceed = () => {
    const id = product.product_id;
    analytics.trackEvent(event.AMOUNT_SELECTED, {
      duration,
      apy: Number(getProductApy(product)),
      amount: amount.toString(),
      id,
    });
    // The id and the amount travel through the store and must be there before the terms screen
    // opens; only withdrawAll goes as a route parameter.
    dispatch(jarsActions.setSelectedJarProductId(id));
    dispatch(jarsActions.setSelectedAmount(amount.toString()));
    Keyboard.dismiss();
    navigate('JarTerms', { withdrawAll });
  };

  // With no earlier screen in this navigator the button shows a close sign instead of a back
  // arrow; either way it calls goBack.
  const isFirst = screen.getState().routes[0]?.name === 'JarSelectAmount';
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={isFirst ? LeftButtonType.CLOSE : LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <KeyboardAvoidingScrollView contentContainerStyle={styles.content}>
        <View style={styles.air} />
        <AnimatedAmount
          ref={input}
          amount={text}
          tokenSymbol={TokenSymbol.ROZIV}
          forcedPrecision={2}
          autoFocus
          onChange={type}
          style={styles.input}
          testID={sendSummary.jarSelectAnimatedAmount}
        />
        <View style={styles.air} />
        <View style={styles.balance}>
          <View style={looks.fill}>
            <TextStyles.CalloutL testID={jarCreation.placeholderLabel}>
              <FormattedMessage {...messages.available} />
            </TextStyles.CalloutL>
            <TextStyles.BodyM style={styles.quiet} testID={jarCreation.amountLabel}>
              <FormattedMessage {...messages.balance} values={{ balance: cut(balance, 2).toString() }} />
            </TextStyles.BodyM>
          </View>
          <Button
            size={ButtonSize.SMALL}
            color={ButtonColor.SEMIWHITE}
            disabled={balance.lte(0) || amount.gte(balance)}
            onPress={takeAll}
            testID={jarCreation.buttonContainer}
          >
            <FormattedMessage {...messages.max} />
          </Button>
        </View>
        <View style={styles.profit}>
          <JarProfit product={product} profit={profit} withChevron onPress={openProducts} />
        </View>
      </KeyboardAvoidingScrollView>
      <Accessory.View>
        <StakingAction
          amount={text}
          balance={balance.toString()}
          minAmount={{ human: minimum.toString() }}
          maxAmount={max_amount}
          onContinue={proceed}
        />
      </Accessory.View>
      <KeyboardAvoidingView />
      <ProductSelection sheetRef={sheet} onPress={switchProduct} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: rem(16), paddingBottom: rem(16) },
  // The first to get the room that is left, and the first to lose it to the keyboard.
  air: { flexGrow: 100, maxHeight: rem(64) },
  input: { justifyContent: 'center' },
  balance: { flexDirection: 'row', alignItems: 'center', gap: rem(12), paddingVertical: rem(12) },
  quiet: { color: Colors.white60 },
  profit: { flexGrow: 1, justifyContent: 'flex-end' },
});
