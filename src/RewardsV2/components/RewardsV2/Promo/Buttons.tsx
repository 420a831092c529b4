/*
 * Shows the promo's two choices side by side, each calling its own handler from the parent. A flag
 * decides their order, so both are built first and then placed in a row.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useWinTabFirst } from '../../../flags';
import { Colors, TextStyles, cfs, rem, spacing } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';

const messages = {
  win: { id: 'RewardsV2.components.RewardsV2.Promo.Buttons.win', defaultMessage: 'Win Prizes' },
  buy: { id: 'RewardsV2.components.RewardsV2.Promo.Buttons.buy', defaultMessage: 'Buy' },
  new: { id: 'RewardsV2.components.RewardsV2.Promo.Buttons.new', defaultMessage: 'NEW' },
};

export function Buttons({ onWin, onBuy }: { onWin: () => void; onBuy: () => void }) {
  // The label and its button may both shrink, so on a narrow screen a long translation gives way
  // here, while the other button keeps its width.
  const win = (
    <TouchableOpacity
      key="win"
      role="button"
      activeOpacity={0.7}
      onPress={onWin}
      style={[styles.button, styles.win]}
      testID={rewardsScreen.winRewardsButton}
    >
      <TextStyles.CalloutL maxFontSizeMultiplier={1.2} style={styles.winLabel}>
        <FormattedMessage {...messages.win} />
      </TextStyles.CalloutL>
    </TouchableOpacity>
  );
  const buy = (
    <TouchableOpacity
      key="buy"
      role="button"
      activeOpacity={0.7}
      onPress={onBuy}
      style={[styles.button, styles.buy]}
      testID={rewardsScreen.buyOffersButton}
    >
      <TextStyles.CalloutL maxFontSizeMultiplier={1.2}>
        <FormattedMessage {...messages.buy} />
      </TextStyles.CalloutL>
      <View style={styles.badge}>
        <TextStyles.CalloutM maxFontSizeMultiplier={1.2} style={styles.badgeLabel}>
          <FormattedMessage {...messages.new} />
        </TextStyles.CalloutM>
      </View>
    </TouchableOpacity>
  );
  // The keys let React recognise the buttons when the flag changes and move them instead of
  // building them again. The hook is called on every render, since it is the condition itself and
  // not in a branch.
  return <View style={styles.row}>{useWinTabFirst() ? [win, buy] : [buy, win]}</View>;
}

/**
 * The outlined button has 1 less vertical padding than the filled one, which its border makes up
 * for: 12 + 1 = 13 where `rem` doesn't scale. The badge sets its own small font and line height,
 * and text growth is capped at 1.2 throughout, so that large system text doesn't break the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: rem(24), marginTop: rem(40) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    borderRadius: rem(12),
    boxShadow: `0 ${rem(4)}px ${rem(20)}px rgba(0, 0, 0, 0.15)`,
  },
  win: { flexShrink: 1, paddingVertical: rem(13), paddingHorizontal: rem(30), backgroundColor: Colors.white },
  winLabel: { flexShrink: 1, textAlign: 'center', color: Colors.darkPurple },
  buy: {
    paddingVertical: rem(12),
    paddingHorizontal: rem(20),
    borderWidth: 1,
    borderColor: Colors.white80,
    backgroundColor: Colors.black10,
  },
  badge: { padding: rem(4), borderRadius: rem(100), backgroundColor: Colors.pink },
  badgeLabel: { fontSize: cfs(8), lineHeight: cfs(10), letterSpacing: spacing(-0.19) },
});
