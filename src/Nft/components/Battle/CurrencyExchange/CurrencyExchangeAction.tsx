/*
 * Shows one of three things for the state that validation reports: a button to swipe, an offer to
 * top up, or the reason why the amount won't do. A swipe puts the keyboard away, calls onPress and
 * lets the knob go back a moment later. The exchange itself is left to the caller. The notice
 * above depends on the deposit flags alone and not on the amount, so it stays the same while the
 * user types.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button, Colors, Icon, IconSize, IconType, rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { cut } from 'src/utils/decimal';
import { inlineLogo, ROZIV_CODE, type CoinInput } from '../../../exchange/coins';
import {
  CurrencyExchangeActionType as ActionType,
  type CurrencyExchangeActionState,
} from '../../../exchange/validation';
import { Disclaimer } from './Disclaimer';

const messages = {
  exchange: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.exchange',
    defaultMessage: 'Exchange {source_coin} to {target_coin}',
  },
  insufficientFunds: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.insufficientFunds',
    defaultMessage: 'Insufficient funds',
  },
  minValueExchange: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.minValueExchange',
    defaultMessage: 'Minimum {coin_logo} {min_value, number, ::.##}',
  },
  maxValueExchange: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.maxValueExchange',
    defaultMessage: 'Maximum {coin_logo} {max_value, number, ::.##}',
  },
  topUp: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.topUp',
    defaultMessage: 'Top up',
  },
  timeWarning: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.timeWarning',
    defaultMessage: 'Remember that any web3 transaction may take some time.',
  },
  depositWarning: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.depositWarning',
    defaultMessage: 'Only $ROZIV minted from steps can be exchanged',
  },
  depositError: {
    id: 'Nft.components.Battle.CurrencyExchange.CurrencyExchangeAction.depositError',
    defaultMessage: 'Walk more to mint $ROZIV and enable exchange',
  },
};

interface Props {
  actionState: CurrencyExchangeActionState;
  sourceCoin: CoinInput;
  targetCoin: CoinInput;
  /**
   * Chooses the notice, and also rules out the offer to top up.
   */
  hasDepositLimit: boolean;
  /**
   * Counts only together with hasDepositLimit. Without a limit the notice is the same either way.
   */
  canDeposit: boolean;
  onPress: () => void;
}

/** The knob returns once the swipe has been seen. */
const RESET_DELAY = 200;

/**
 * These are the states that can reach the last branch of renderAction. INSUFFICIENT_FUNDS is among
 * them because the offer to top up covers only part of its cases. A new kind of problem needs an
 * entry here, or that branch has no message to show.
 */
const problems = {
  [ActionType.INSUFFICIENT_FUNDS]: messages.insufficientFunds,
  [ActionType.MIN_VALUE_EXCHANGE]: messages.minValueExchange,
  [ActionType.ABOVE_ALLOWANCE]: messages.maxValueExchange,
};

/** Confirms the exchange, or says why it can't be confirmed. */
export function CurrencyExchangeAction({
  actionState: { type, minValue, allowedValue },
  sourceCoin: { coin: source },
  targetCoin: { coin: target },
  hasDepositLimit,
  canDeposit,
  onPress,
}: Props) {
  const { navigate } = useAppNavigation();
  const swipe = useRef<SwipeHandle>(null);

  const confirm = () => {
    Keyboard.dismiss();
    onPress();
    // The ref is read when the timer fires, not when it is set. A new state may have replaced the
    // button by then, and the optional call does nothing if the handle is gone.
    setTimeout(() => swipe.current?.reset(), RESET_DELAY);
  };
  const topUp = () => {
    Keyboard.dismiss();
    navigate('TopUp', { source: 'NftBattleExchange' });
  };

  const renderAction = () => {
    // An empty input isn't treated as a problem: the button stays in view but can't be swiped
    // until the amount is valid.
    if (type === ActionType.VALID || type === ActionType.EMPTY_INPUT) {
      const values = { source_coin: source.code, target_coin: target.code };
      return (
        <SwipeableButton ref={swipe} disabled={type !== ActionType.VALID} onSwipe={confirm}>
          <SwipeLabel>
            <FormattedMessage {...messages.exchange} values={values} />
          </SwipeLabel>
        </SwipeableButton>
      );
    }
    // Topping up is offered only when the coin that runs short is ROZIV_CODE and no deposit limit
    // holds. Any other shortage goes on to the plain message below.
    if (type === ActionType.INSUFFICIENT_FUNDS && source.code === ROZIV_CODE && !hasDepositLimit) {
      return (
        <View style={styles.topUp}>
          <View style={styles.row}>
            <Icon type={IconType.ALERT} size={IconSize.SMALL} color={Colors.pink} />
            <TextStyles.CalloutM>
              <FormattedMessage {...messages.insufficientFunds} />
            </TextStyles.CalloutM>
          </View>
          <Button onPress={topUp}>
            <FormattedMessage {...messages.topUp} />
          </Button>
        </View>
      );
    }
    // One set of values serves all three messages, as each takes only those it names: the minimum
    // uses min_value, the maximum max_value, and insufficientFunds none. The maximum is cut to 2
    // places to match the two decimals its message can show.
    return (
      <View style={[styles.row, styles.problem]}>
        <TextStyles.CalloutL>
          <FormattedMessage
            {...problems[type]}
            values={{
              coin_logo: inlineLogo(source, 16),
              min_value: minValue?.toNumber(),
              max_value: allowedValue && cut(allowedValue, 2).toNumber(),
            }}
          />
        </TextStyles.CalloutL>
      </View>
    );
  };

  return (
    <>
      <Notice {...{ hasDepositLimit, canDeposit }} />
      <View style={styles.action}>{renderAction()}</View>
    </>
  );
}

/**
 * With a deposit limit the notice is a yellow warning while the user can still deposit, and a red
 * error once that isn't possible. Without one it is the general remark about time.
 */
function Notice({ hasDepositLimit, canDeposit }: Pick<Props, 'hasDepositLimit' | 'canDeposit'>) {
  const limit = canDeposit
    ? { message: messages.depositWarning, foregroundColor: Colors.yellow, backgroundColor: Colors.yellow10 }
    : { message: messages.depositError, foregroundColor: Colors.red, backgroundColor: Colors.red10 };
  // The general remark brings no colours along, so Disclaimer uses its own.
  const look = hasDepositLimit ? limit : { message: messages.timeWarning };
  return <Disclaimer icon={IconType.ALERT} {...look} oneline />;
}

const styles = StyleSheet.create({
  action: { padding: rem(16) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(6) },
  topUp: { gap: rem(12), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  problem: {
    minHeight: rem(60),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderRadius: rem(12),
    borderColor: Colors.pink30,
    backgroundColor: Colors.pink10,
  },
});
