/*
 * Draws the screen's title and, at its end, the balance that matters on the selected tab. The tab
 * comes from the store and picks one of two readings. Until that reading is known a placeholder
 * stands in for the amount, and afterwards the matching balance takes its place; the history tab
 * shows neither.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useJarsReading } from 'src/Grow/hooks/useJarReads';
import { RewardsIcon } from 'src/Rewards/components/shared/RewardsIcon';
import { useBalances } from '../../hooks/useBalances';
import { useOldRewardsTabName } from '../../flags';
import { getSelectedTabName } from '../../store/rewardsV2Selectors';
import { RewardsV2Tab } from '../../store/tabs';
import { useAvailableReading } from 'src/shared/chain/balances/balanceReadings';
import { Icon, IconType, rem } from 'src/shared/design';
import { useAppSelector } from 'src/shared/store/hooks';
import { Heading } from 'src/shared/ui/Heading';
import { SmallBalanceIcon } from 'src/shared/ui/jarIcons';
import { UnreadAmount } from 'src/shared/ui/Unread';
import { Balance } from './Balance';

const messages = {
  header: { id: 'RewardsV2.components.RewardsV2.Header.header', defaultMessage: 'Offers' },
  headerRewards: { id: 'RewardsV2.components.RewardsV2.Header.headerRewards', defaultMessage: 'Rewards' },
};

/**
 * Promo subtracts this height when it works out how far to move the lists, so a change here shifts
 * them too.
 */
export const HEADER_HEIGHT = rem(42);

/** The title, and the balance that counts on the page in view: offers are paid for, draws unlocked by jars. */
export function Header({ style }: { style?: StyleProp<ViewStyle> }) {
  const title = useOldRewardsTabName() ? messages.headerRewards : messages.header;
  const tab = useAppSelector(getSelectedTabName);
  const { availableBalance, stakedBalance } = useBalances();
  // Both readings are taken on every render, whatever the tab, because hooks can't be called
  // conditionally.
  const available = useAvailableReading();
  const staked = useJarsReading();
  // On the history tab this falls to `available`, which does no harm because the placeholder
  // excludes that tab.
  const reading = tab === RewardsV2Tab.Rewards ? staked : available;
  return (
    <Heading.Layout style={[styles.header, style]}>
      <Heading.Tab icon={<RewardsIcon />}>
        <FormattedMessage {...title} />
      </Heading.Tab>
      {tab !== RewardsV2Tab.History && !reading.isKnown && (
        <UnreadAmount reading={reading} style={[styles.balance, styles.unread]} />
      )}
      {tab === RewardsV2Tab.RedeemableRewards && available.isKnown && (
        <Balance
          balance={availableBalance}
          icon={<Icon type={IconType.ROZIV} />}
          style={styles.balance}
          testID="availableBalance"
        />
      )}
      {tab === RewardsV2Tab.Rewards && staked.isKnown && (
        <Balance
          balance={stakedBalance}
          icon={<SmallBalanceIcon />}
          style={styles.balance}
          testID="stakedBalance"
        />
      )}
    </Heading.Layout>
  );
}

/**
 * The placeholder shares the balance's height and margins, so the header keeps its layout when the
 * amount arrives. Its width is fixed since it has no text to size it, and a radius of half the
 * height makes its ends round.
 */
const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT, marginTop: rem(5) },
  balance: {
    height: HEADER_HEIGHT,
    // Otherwise large text would hang out of its box, and phones would cut it there.
    paddingVertical: 0,
    marginStart: 'auto',
    marginEnd: rem(16),
  },
  unread: { width: rem(96), borderRadius: HEADER_HEIGHT / 2 },
});
