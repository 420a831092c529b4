/*
 * Shows the estimated network fee and, below it, one of three things: a notice of too little NEAR
 * with ways to get more, an empty place while registration is being looked up, or the swipe that
 * confirms. The registration hook tells which steps are still due; these feed the gas estimate,
 * and its amount is compared with the NEAR balance. A swipe calls onSwipe when no step is left,
 * and otherwise starts registration and presents its sheet, which is given the same state.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { tradeScreen } from 'src/shared/testIds';
import type { SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { useGasAmount, useInsufficientNearBalance } from '../../hooks/Trade/useGasAmount';
import { RegistrationState, useRegisterOrderlyAccount } from '../../hooks/Trade/useRegisterOrderlyAccount';
import { usePopulateMoonpayWithMinimum } from '../../hooks/Trade/useTradeTopUp';
import { useToken } from '../../hooks/useTokensData';
import { EstimateGasFee } from './EstimateGasFee';
import { PoweredByOrderly } from './PoweredByOrderly';
import { RegistrationBottomSheet } from './Registration/RegistrationBottomSheet';
import { TopUpButton } from './TopUpButton';
import { TradeLessonPromotionCard } from './TradeLessonPromotionCard';

const messages = {
  moonpayInfo: {
    id: 'Portfolio.components.Trade.TradeConfirmationAction.moonpayInfo',
    defaultMessage:
      'Insufficient NEAR balance to complete trade. Purchase more NEAR to cover the network fee',
  },
  swipeAction: {
    id: 'Portfolio.components.Trade.TradeConfirmationAction.swipeAction',
    defaultMessage: 'Swipe to confirm',
  },
};

interface Props {
  purchase: string;
  payment: string;
  /** There is nothing to confirm. */
  disabled: boolean;
  onGasPress: () => void;
  onSwipe: () => void;
}

/** Confirms a trade by a swipe, once the user is registered for trading and can pay the network. */
export function TradeConfirmationAction({ purchase, payment, disabled, onGasPress, onSwipe }: Props) {
  const { goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const registration = useRegisterOrderlyAccount();
  const { state, registrationSteps, validate, register } = registration;
  // The steps still due are part of the input, so the estimate can change when validation brings
  // them; until then the fee row is told that its figure is partial.
  const gas = useGasAmount(purchase, payment, registrationSteps);
  const near = useToken(TokenSymbol.NEAR);
  const { isLower } = useInsufficientNearBalance();
  const topUp = usePopulateMoonpayWithMinimum();
  const swipe = useRef<SwipeHandle>(null);
  const sheet = useRef<SheetHandle>(null);

  // The effect event calls the validate of the latest render while the dependency list stays
  // empty, so the look-up starts on mount and isn't repeated when validate changes identity.
  const begin = useEffectEvent(() => void validate());
  useEffect(() => begin(), []);

  const confirm = async () => {
    // The swipe goes back to its start before anything else, so it can be used again whichever way
    // the rest goes. If registration is already running, a swipe just brings its sheet back and
    // starts no second one.
    swipe.current?.reset();
    if (state === RegistrationState.REGISTERING) return sheet.current?.present();
    // The first look may have failed.
    const steps = registration.isValidated ? registrationSteps : await validate();
    // An empty list means that nothing is left to register. If validate gives undefined, the
    // comparison with 0 fails, so the code falls through to registration rather than to the trade.
    // The sheet isn't given onSwipe: a finished registration doesn't confirm the trade, and
    // another swipe is needed.
    if (steps?.length === 0) return onSwipe();
    register();
    sheet.current?.present();
  };

  const renderAction = () => {
    // This comes before the check of the state, so a shortage shows even during validation. An
    // unknown token counts as no shortage, and a balance equal to the fee is enough: with a fee of
    // 0.02, a balance of 0.02 passes and 0.019 doesn't.
    if (near && near.amount < gas.amount) {
      return (
        <View style={styles.shortage}>
          <View style={styles.warning}>
            <Icon type={IconType.ALERT} color={Colors.white60} />
            <TextStyles.Footnote style={styles.warningText}>
              <FormattedMessage {...messages.moonpayInfo} />
            </TextStyles.Footnote>
          </View>
          <TradeLessonPromotionCard isNearLow={isLower} />
          <TopUpButton
            loading={topUp.loading}
            onPress={() => topUp.open?.({ symbol: TokenSymbol.NEAR, source: 'TradeConfirmation' })}
          />
        </View>
      );
    }
    if (state === RegistrationState.VALIDATING) return <View style={styles.place} />;
    return (
      <View style={styles.place}>
        <SwipeableButton
          ref={swipe}
          disabled={disabled}
          onSwipe={() => void confirm()}
          testID={tradeScreen.tradeConfirmSwipe}
        >
          <SwipeLabel testID={tradeScreen.swipeCaption}>
            <FormattedMessage {...messages.swipeAction} />
          </SwipeLabel>
        </SwipeableButton>
        <PoweredByOrderly />
      </View>
    );
  };

  return (
    <View style={[styles.area, { paddingBottom: bottom + rem(16) }]}>
      <EstimateGasFee
        selectedToken={gas.symbol}
        tokenAmount={gas.amount}
        fiatAmount={gas.price}
        isPartial={state === RegistrationState.VALIDATING}
        onPress={onGasPress}
      />
      {renderAction()}
      <RegistrationBottomSheet
        {...{ sheet, state, isLower, register }}
        close={registration.close}
        onCancel={goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: rem(14), paddingHorizontal: rem(16), paddingTop: rem(8) },
  place: { minHeight: rem(90) },
  shortage: { gap: rem(12), padding: rem(14), borderRadius: rem(16), backgroundColor: Colors.white5 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: rem(8) },
  warningText: { flexShrink: 1, color: Colors.white80 },
});
