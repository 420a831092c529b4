/*
 * Lets the user enter how much of a token to send and passes the amount on to the preview. The
 * outer screen draws the bar and waits for the balance; the inner one holds the entry and its
 * limits. Typing and the MAX button both go through `enter`, which keeps the shown text and the
 * calculated amount in step.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { innerTouchReach } from 'libs/design-kit/touchReach';
import { useBalancesReading } from 'src/shared/chain/balances/balanceReadings';
import { TokenSymbol } from 'src/shared/chain/tokens/tokensSlice';
import {
  Button,
  ButtonColor,
  ButtonSize,
  Colors,
  Icon,
  IconType,
  TextStyles,
  cfs,
  rem,
} from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useAppSelector } from 'src/shared/store/hooks';
import { sendSummary } from 'src/shared/testIds';
import { AnimatedAmount } from 'src/shared/ui/AnimatedAmount/AnimatedAmount';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { BN } from 'src/utils/decimal';
import { feeLess, getAmountAndFee, zero } from 'src/utils/transferAmount';
import { PreviewAction } from '../../components/FT/PreviewAction';
import { TokenIcon } from '../../components/FT/TokenIcon';
import { StepBody } from '../../components/Send/StepBody';
import { useFeeValue } from '../../hooks/Send/useFeeValue';
import {
  useMaximumTransferAmount,
  useMinimumTransferAmount,
  useTransferPrecision,
} from '../../hooks/Send/useTransferLimits';
import { getWasBalanceRead } from '../../hooks/useBalanceReading';
import { useToken } from '../../hooks/useTokensData';
import { getShortName } from '../../store/send/recipients';

/**
 * The number patterns round for display: 1.239 Roziv reads as 1.24, and other tokens show up to
 * six decimals. The preview button is given the unrounded maximum.
 */
const messages = {
  reciever: { id: 'Portfolio.screens.Send.AmountSelection.reciever', defaultMessage: 'to {username}' },
  maxAction: { id: 'Portfolio.screens.Send.AmountSelection.maxAction', defaultMessage: 'MAX' },
  availableRoziv: {
    id: 'Portfolio.screens.Send.AmountSelection.availableRoziv',
    defaultMessage: '{roziv}{value, number, ::.##} available for transfers',
  },
  available: {
    id: 'Portfolio.screens.Send.AmountSelection.available',
    defaultMessage: '{value, number, ::.######} available',
  },
};

type Params = ScreenProps<'AmountSelection'>['route']['params'];

/**
 * `AmountEntry` mounts only once the balance is known, so no limit is worked out or offered from a
 * balance that hasn't been read. Its entry is local state, so it is lost if the balance becomes
 * unknown again and the component unmounts.
 */
export function AmountSelection({ route }: ScreenProps<'AmountSelection'>) {
  const { selectedToken, account } = route.params;
  const { goBack } = useAppNavigation();
  const balance = useBalancesReading(useAppSelector(getWasBalanceRead(selectedToken)));
  return (
    <>
      <NavigationBar
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        titleComponent={
          <TouchableOpacity role="button" onPress={goBack} style={styles.pill}>
            <View style={styles.reach} />
            <FittedLine as={TextStyles.CalloutL} testID={sendSummary.topCaption}>
              <FormattedMessage {...messages.reciever} values={{ username: getShortName(account) }} />
            </FittedLine>
          </TouchableOpacity>
        }
      />
      {balance.isKnown ? <AmountEntry {...route.params} /> : <UnreadPage reading={balance} />}
    </>
  );
}

/**
 * Holds the entry step proper. The token's data may be absent, in which case the icon and name
 * have nothing to show, while the limits and the amount go by `selectedToken` itself.
 */
function AmountEntry({ selectedToken, account }: Params) {
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const token = useToken(selectedToken);
  const fee = useFeeValue();
  const precision = useTransferPrecision(selectedToken);
  const minimum = useMinimumTransferAmount(selectedToken);
  // The fee goes into the maximum, so it has to be read first; the same fee is used again for the
  // amount of Roziv.
  const maximum = useMaximumTransferAmount(selectedToken, fee);
  const isRoziv = selectedToken === TokenSymbol.ROZIV;

  // The field keeps a point or a zero that was just typed, which the amount of Roziv drops.
  const [{ text, amount }, setEntry] = useState({ text: '', amount: zero });
  // Text and amount are set in one update, so no render sees one without the other. Roziv gets an
  // amount worked out together with the fee; any other token gets one without a fee.
  const enter = (typed: string) =>
    setEntry({ text: typed, amount: isRoziv ? getAmountAndFee(typed, fee) : feeLess(typed) });

  // Draws the symbol beside the amount at the scale it is handed, so the two shrink together. At 1
  // the font is `cfs(20)`, the line `cfs(28)` and the margin `rem(16)`; at 0.5 they are `cfs(10)`,
  // `cfs(14)` and `rem(8)`. Roziv passes no such renderer.
  const renderSymbol = (scale: number) => (
    <TextStyles.TitleS
      style={{ fontSize: cfs(20 * scale), lineHeight: cfs(20 * scale * 1.4), marginTop: rem(16 * scale) }}
    >
      {selectedToken}
    </TextStyles.TitleS>
  );

  // The field is controlled by `text`, not by the amount, so what MAX enters shows up there like
  // typed input. `PreviewAction` gets the amount with both limits, and the preview route receives
  // the whole amount object, not the text.
  return (
    <>
      <StepBody gap={38}>
        <View style={styles.row}>
          <TouchableOpacity
            role="button"
            onPress={() => navigate('SendNavigator', { screen: 'TokenSelection' })}
            style={[styles.row, styles.growing]}
          >
            <TokenIcon iconUrl={token?.iconUrl} size={40} testID={sendSummary.iconContainer} />
            <View style={styles.growing}>
              <View style={styles.symbol}>
                <TextStyles.TitleS testID={sendSummary.tokenName}>{token?.symbol}</TextStyles.TitleS>
                <Icon type={IconType.CHEVERON_DOWN} testID={sendSummary.chevron} />
              </View>
              <TextStyles.CalloutL style={styles.available} testID={sendSummary.availableAmount}>
                <FormattedMessage
                  {...(isRoziv ? messages.availableRoziv : messages.available)}
                  values={{ value: maximum }}
                />
              </TextStyles.CalloutL>
            </View>
          </TouchableOpacity>
          <Button
            color={ButtonColor.SEMIWHITE}
            size={ButtonSize.SMALL}
            onPress={() => enter(isRoziv ? new BN(maximum).toString() : maximum)}
            testID={sendSummary.actionButton}
          >
            <FormattedMessage {...messages.maxAction} />
          </Button>
        </View>
        <AnimatedAmount
          autoFocus
          amount={text}
          tokenSymbol={selectedToken}
          forcedPrecision={precision}
          onChange={enter}
          onRenderRightView={isRoziv ? undefined : renderSymbol}
          testID={sendSummary.amountSelectionAnimatedAmount}
        />
      </StepBody>
      <PreviewAction
        amount={amount}
        balance={maximum}
        minAmount={minimum}
        selectedToken={selectedToken}
        bottomInset={bottom}
        onPress={() =>
          navigate('SendNavigator', { screen: 'Preview', params: { selectedToken, account, amount } })
        }
        testID={sendSummary.previewAction}
      />
      <KeyboardAvoidingView />
    </>
  );
}

/**
 * `row` serves twice, for the line as a whole and for the touchable inside it, so the same gap
 * separates icon from text and text from the MAX button. `growing` gives the token side the width
 * that the button leaves.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    // Phones let it grow no higher than the bar's content: padding would take the room of large text.
    minHeight: rem(34.4),
    paddingHorizontal: rem(16),
    borderRadius: rem(18),
    backgroundColor: Colors.white10,
  },
  reach: innerTouchReach(rem(5)),
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  growing: { flex: 1 },
  symbol: { flexDirection: 'row', alignItems: 'center', gap: rem(6) },
  available: { color: Colors.white80 },
});
