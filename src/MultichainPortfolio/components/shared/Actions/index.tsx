/*
 * Draws the row of four actions and sends each press to a navigator or screen. Only sending
 * depends on the optional symbol; the other three lead to the same place with or without it. The
 * tiles share the row's width equally through Button's own style.
 */
import { StyleSheet, View } from 'react-native';
import { mirrored } from 'libs/design-kit/mirrored';
import { ExchangeIcon } from 'src/Dashboard/components/Dashboard/actionIcons';
import { Icon, IconSize, IconType, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { Button } from './Button';

const messages = {
  send: { id: 'MultichainPortfolio.components.shared.Actions.index.send', defaultMessage: 'Send' },
  deposit: { id: 'MultichainPortfolio.components.shared.Actions.index.deposit', defaultMessage: 'Deposit' },
  buy: { id: 'MultichainPortfolio.components.shared.Actions.index.buy', defaultMessage: 'Buy' },
  trade: { id: 'MultichainPortfolio.components.shared.Actions.index.trade', defaultMessage: 'Trade' },
};

/** What can be done with money, or with one token. */
export function Actions({ symbol }: { symbol?: string }) {
  // One navigate serves all four buttons.
  const { navigate } = useAppNavigation();
  // With a symbol the token is already settled, so the flow starts at the address and carries the
  // symbol along. Without one, or with an empty one, it starts at the choice of a token.
  const send = () =>
    navigate(
      'MultichainSendNavigator',
      symbol ? { screen: 'InputAddress', params: { symbol } } : { screen: 'InputToken' },
    );
  // The exchange icon brings its own drawing, so it gets only the box that ActionIcon uses,
  // without the mirrored style.
  return (
    <View style={styles.row}>
      <Button title={messages.send} icon={<ActionIcon type={IconType.ARROW_RIGHT_UP} />} onPress={send} />
      <Button
        title={messages.deposit}
        icon={<ActionIcon type={IconType.ARROW_LEFT_DOWN} />}
        onPress={() => navigate('Deposit')}
      />
      <Button
        title={messages.buy}
        icon={<ActionIcon type={IconType.PLUS} />}
        onPress={() => navigate('TopUp', { source: 'MultichainPortfolio' })}
      />
      <Button
        title={messages.trade}
        icon={
          <View style={styles.icon}>
            <ExchangeIcon />
          </View>
        }
        isBeta
        onPress={() => navigate('TradeNavigator')}
      />
    </View>
  );
}

/**
 * Gives the plain icons a common box and the mirrored style.
 */
const ActionIcon = ({ type }: { type: IconType }) => (
  <View style={[styles.icon, mirrored]}>
    <Icon type={type} size={IconSize.BIG} />
  </View>
);

/**
 * The fixed height keeps the titles on one line across the row, whichever icon stands above them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(8) },
  icon: { alignItems: 'center', justifyContent: 'center', height: rem(24) },
});
