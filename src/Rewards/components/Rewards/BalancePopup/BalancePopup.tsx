/*
 * Shows the total balance, a jar for the staked part, a jar for the available part and a link to
 * an explanation. Balances and actions come from the caller, while the pending amount is read here
 * through a hook. The card only reports presses: apart from the cross, none of its controls closes
 * it, so the handlers must do that themselves.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useFrameSize } from 'platform/frame';
import { usePendingGrowTokens } from '../../../hooks/usePendingGrowTokens';
import { CloseButton, Colors, TextStyles, rem } from 'src/shared/design';
import { general, growScreen } from 'src/shared/testIds';
import { chunk } from 'src/shared/ui/chunk';
import { InformationIcon } from 'src/shared/ui/InformationIcon';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import type { Tokens } from 'src/utils/decimal';
import { BalanceJar } from './BalanceJar';

const messages = {
  heading: {
    id: 'Rewards.components.Rewards.BalancePopup.BalancePopup.heading',
    defaultMessage: 'Current balance <Balance>{roziv}{balance}</Balance>',
  },
  titleInGrowth: {
    id: 'Rewards.components.Rewards.BalancePopup.BalancePopup.titleInGrowth',
    defaultMessage: 'In Vovivi Zede',
  },
  titleAvailable: {
    id: 'Rewards.components.Rewards.BalancePopup.BalancePopup.titleAvailable',
    defaultMessage: 'Available to grow',
  },
  info: {
    id: 'Rewards.components.Rewards.BalancePopup.BalancePopup.info',
    defaultMessage: 'Learn about jars',
  },
};

/** The three figures are already formatted. */
interface Props extends PopupBodyProps {
  stakedBalance: string;
  availableBalance: string;
  /**
   * Passed in rather than added up here, because the other two figures are already text.
   */
  totalBalance: Tokens;
  /**
   * Left undefined, it removes the button from the second jar.
   */
  onPressGrow?: () => void;
  onPressInfo: () => void;
}

const Balance = chunk(TextStyles.TitleS);

/**
 * The available jar is drawn empty at any balance, since `empty` is fixed: it stands for tokens
 * not yet growing.
 */
export function BalancePopup({
  close,
  stakedBalance,
  availableBalance,
  totalBalance,
  onPressGrow,
  onPressInfo,
}: Props) {
  const intl = useIntl();
  // In a frame of 400 by 800 the card is 368 wide and at most 720 high. Longer content scrolls,
  // while the cross stays in reach because it lies outside the scroll view.
  const { width, height } = useFrameSize();
  // Goes to the staked jar alone, which leaves its line out when the amount is zero or undefined.
  const pending = usePendingGrowTokens();
  return (
    <View
      style={[styles.card, { width: width * 0.92, maxHeight: height * 0.9 }]}
      testID={growScreen.balancePopup}
    >
      <View style={styles.cross}>
        <CloseButton onPress={close} testID={growScreen.closeButton} />
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <TextStyles.BodyM role="heading" style={styles.heading} testID={growScreen.balancePopupTitle}>
          <FormattedMessage {...messages.heading} values={{ balance: totalBalance, Balance }} />
        </TextStyles.BodyM>
        <BalanceJar
          title={intl.formatMessage(messages.titleInGrowth)}
          balance={stakedBalance}
          pending={pending}
          testID={growScreen.inGrowthJar}
        />
        <BalanceJar
          title={intl.formatMessage(messages.titleAvailable)}
          balance={availableBalance}
          empty
          gradient
          onPress={onPressGrow}
          testID={growScreen.availableToGrowJar}
        />
        <TouchableOpacity
          role="button"
          onPress={onPressInfo}
          style={styles.info}
          testID={growScreen.infoContainer}
        >
          <InformationIcon testID={general.balancePopupInfoIcon} />
          <TextStyles.CalloutL>
            <FormattedMessage {...messages.info} />
          </TextStyles.CalloutL>
        </TouchableOpacity>
      </ScrollView>
    </View>
  );
}

/**
 * The heading's margin of 8 adds to the gap of 12, so the first jar starts 20 units below it.
 * `minHeight` keeps the info link easy to tap even though its text is low.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: rem(24),
    borderWidth: 1,
    borderColor: Colors.white10,
    backgroundColor: Colors.violet,
  },
  cross: { alignSelf: 'flex-end' },
  content: { gap: rem(12), paddingHorizontal: rem(16), paddingBottom: rem(12) },
  heading: { marginBottom: rem(8), textAlign: 'center', color: Colors.white80 },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(44),
  },
});
