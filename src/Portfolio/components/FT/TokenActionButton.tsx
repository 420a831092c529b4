/*
 * Draws one of the action buttons of a token and decides what a press on it does. The faces table
 * gives each action its label and icon, and also defines which actions have a button at all.
 * Callers holding any TokenAction narrow it with hasButton first, then render the button, usually
 * inside ActionsRow.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Action } from 'src/Dashboard/components/Dashboard/Action';
import { BuyIcon, ExchangeIcon, TransferIcon } from 'src/Dashboard/components/Dashboard/actionIcons';
import { dashboardActionMessages } from 'src/Dashboard/constants/dashboardActionMessages';
import { useTradeFeature } from 'src/Dashboard/hooks/useTradeFeature';
import { rem } from 'src/shared/design';
import { portfolioScreen } from 'src/shared/testIds';
import { useExchangePlaceholder } from '../../hooks/useExchangePlaceholder';
import { TokenAction } from '../../hooks/useTokensActions';

/**
 * An entry added here widens ButtonAction and makes hasButton accept the action. It also needs an
 * entry in portfolioScreen, which is indexed by the same action for the test id.
 */
const faces = {
  [TokenAction.TRANSFER]: { label: dashboardActionMessages.transfer, icon: <TransferIcon /> },
  [TokenAction.TOP_UP]: { label: dashboardActionMessages.fundBalance, icon: <BuyIcon /> },
  [TokenAction.SWAP]: { label: dashboardActionMessages.exchange, icon: <ExchangeIcon /> },
};

export type ButtonAction = keyof typeof faces;

/** Growing has no button, nor has an action that the server learned after this build. */
export const hasButton = (action: TokenAction): action is ButtonAction => action in faces;

interface Props {
  action: ButtonAction;
  /**
   * Defaults to false, so onTrack gets a boolean even when the prop is left out.
   */
  disabled?: boolean;
  /** Hears of every press, also while the action is disabled. */
  onTrack: (press: { action: TokenAction; disabled: boolean }) => void;
  onPress: () => void;
}

export function TokenActionButton({ action, disabled = false, onTrack, onPress }: Props) {
  const { showTradeBadge } = useTradeFeature();
  const openExchangePlaceholder = useExchangePlaceholder();
  const isTrade = action === TokenAction.SWAP;

  // Serves as both onPress and onDisabledPress, so the disabled check has to be made here. A
  // disabled swap is tracked and opens the placeholder; a disabled transfer or top-up is tracked
  // and does nothing more.
  const press = () => {
    onTrack({ action, disabled });
    if (!disabled) onPress();
    else if (isTrade) openExchangePlaceholder();
  };

  return (
    <Action
      icon={faces[action].icon}
      disabled={disabled}
      badge={isTrade && showTradeBadge}
      onPress={press}
      onDisabledPress={press}
      testID={portfolioScreen[action]}
    >
      <FormattedMessage {...faces[action].label} />
    </Action>
  );
}

/**
 * The style is taken out of the props and put last in the array, so a caller can override the
 * row's own values without losing the others.
 */
export const ActionsRow = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.row, style]} />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: rem(6) },
});
