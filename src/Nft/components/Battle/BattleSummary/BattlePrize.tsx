/*
 * Tells what the player receives from a battle and, below it, the fee with its percentage. The box
 * fades in with a reveal that its owner drives, and is left out altogether without a prize.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import battleCoins from 'assets/images/hero/battle_coins.webp';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { BattleCoinLogoIcon } from '../../shared/BattleCoinLogoIcon';
import type { Progress } from './types';
import { useFadeIn } from './useFadeIn';

/**
 * The number skeleton keeps at most two decimals: 12.346 is shown as 12.35 in English, and 12 as
 * 12. The percentage is put in as it comes, so 5 gives 5%, while 0.05 would give 0.05%.
 */
const messages = {
  battlePrizeTitle: {
    id: 'Nft.components.Battle.BattleSummary.BattlePrize.battlePrizeTitle',
    defaultMessage: 'Battle Prize',
  },
  burningFeeTitle: {
    id: 'Nft.components.Battle.BattleSummary.BattlePrize.burningFeeTitle',
    defaultMessage: 'Fee ({fee_percentage}%)',
  },
  number: {
    id: 'Nft.components.Battle.BattleSummary.BattlePrize.number',
    defaultMessage: '{number, number, ::.##}',
  },
};

interface Props {
  /** What the player gets. Nothing after a defeat. */
  prize?: number;
  /**
   * The row of the fee needs both this and the percentage. With either undefined it is left out,
   * while a fee of 0 is still shown.
   */
  fee?: number;
  feePercent?: number;
  reveal: Progress;
}

export function BattlePrize({ prize, fee, feePercent, reveal }: Props) {
  const faded = useFadeIn(reveal);
  // Comes after the hook, because React needs the same hooks in every render, also when a prize
  // arrives later. A prize of 0 passes and is drawn as 0.
  if (prize === undefined) return null;
  return (
    <Animated.View style={[styles.box, faded]}>
      <View style={styles.row}>
        <FastImage source={battleCoins} style={styles.picture} />
        <TextStyles.CalloutL style={styles.label}>
          <FormattedMessage {...messages.battlePrizeTitle} />
        </TextStyles.CalloutL>
        <TextStyles.TitleS>
          <FormattedMessage {...messages.number} values={{ number: prize }} />
        </TextStyles.TitleS>
        <BattleCoinLogoIcon width={rem(20)} height={rem(20)} />
      </View>
      {fee !== undefined && feePercent !== undefined && (
        <View style={[styles.row, styles.fee]}>
          <TextStyles.Footnote style={[styles.label, styles.faint]}>
            <FormattedMessage {...messages.burningFeeTitle} values={{ fee_percentage: feePercent }} />
          </TextStyles.Footnote>
          <TextStyles.Footnote style={styles.faint}>
            <FormattedMessage {...messages.number} values={{ number: fee }} />
          </TextStyles.Footnote>
          <BattleCoinLogoIcon width={rem(12)} height={rem(12)} tint={Colors.white60} />
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: rem(16),
    borderRadius: rem(12),
    backgroundColor: Colors.white5,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    paddingVertical: rem(10),
    paddingHorizontal: rem(16),
  },
  picture: { width: rem(40), height: rem(40) },
  label: { flex: 1 },
  fee: { paddingVertical: rem(8), backgroundColor: Colors.white5 },
  faint: { color: Colors.white60 },
});
