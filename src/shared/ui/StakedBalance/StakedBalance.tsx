/*
 * Shows a balance as a pressable pill with an icon before the number. One feature flag decides
 * both the icon and whether a chevron follows, so the two looks never mix; the press works in
 * either.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useRewardsImprovedFlow } from 'src/shared/store/config/sharedFlags';
import { growScreen } from 'src/shared/testIds';
import { cut, type BN } from 'src/utils/decimal';
import { ChevronBadge } from '../ChevronRight';
import { BalanceIcon, JarIcon } from '../jarIcons';

/**
 * The `::.` skeleton shows no decimals, and the formatter rounds: a 12.7 that reached it would
 * read as 13. The amount is therefore cut before it gets here.
 */
const messages = {
  balance: { id: 'shared.ui.StakedBalance.StakedBalance.balance', defaultMessage: '{balance, number, ::.}' },
};

/** The Roziv in the user's jars, at the end of a heading row. */
export function StakedBalance({ balance, onPress }: { balance: BN; onPress: () => void }) {
  const isImproved = useRewardsImprovedFlow();
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.pill}
      testID={growScreen.stackedBalanceContainer}
    >
      {isImproved ? <JarIcon testID={growScreen.jarIcon} /> : <BalanceIcon />}
      <TextStyles.CalloutL maxFontSizeMultiplier={1.4} testID={growScreen.stackedBalanceValue}>
        <FormattedMessage {...messages.balance} values={{ balance: cut(balance).toNumber() }} />
      </TextStyles.CalloutL>
      {isImproved && <ChevronBadge testID={growScreen.chevron} />}
    </TouchableOpacity>
  );
}

/**
 * The automatic start margin takes up the row's free space and so pushes the pill to the end, in
 * either reading direction.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    height: rem(44),
    marginStart: 'auto',
    marginEnd: rem(16),
    paddingHorizontal: rem(12),
    borderRadius: rem(22),
    backgroundColor: Colors.white10,
  },
});
