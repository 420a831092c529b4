/*
 * Lays out the top of the Grow home for one of three situations. Jars that can be refilled come
 * first and bring the Restakable panel. Otherwise a user with nothing staked and enough profit in
 * reach gets StartEarning alone, and the rest get Growing with their lifetime earnings. The same
 * two booleans choose the picture above, so picture and widgets change together.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import coin from 'assets/images/growV2/bg_top_coin.webp';
import { useStakedBalance } from '../../../hooks/useStakedBalance';
import { Growing } from '../../shared/Growing';
import { GrowPanel } from '../../shared/GrowPanel';
import { HeaderGround, HeaderWidgets } from '../../shared/HeaderGround';
import { LifetimeEarnings } from '../../shared/LifetimeEarnings';
import { PromoImage } from '../../shared/PromoImage';
import { Restakable } from '../../shared/Restakable';
import { usePotentialProfitOfAvailableBalance } from '../../../hooks/useMaxAPYProduct';
import { useTotalRestakable } from '../../../hooks/useTotalRestakable';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { BN } from 'src/utils/decimal';
import { StartEarning } from './StartEarning';

const buttonType = featureFlag('feature_grow_l1_button_type', 'secondary');

/** A smaller profit is no offer. */
const LEAST_PROFIT = 0.01;

export function Header() {
  const { canRestake } = useTotalRestakable();
  const isGrowing = new BN(useStakedBalance().human).gt(0);
  const couldEarn = usePotentialProfitOfAvailableBalance().gte(LEAST_PROFIT);
  // Refilling wins over the invitation, and a staked balance above zero rules the invitation out.
  // With neither, a profit of exactly 0.01 still invites, while 0.009 leads to Growing and
  // Earnings.
  const invites = !canRestake && !isGrowing && couldEarn;

  return (
    <HeaderGround style={{ paddingTop: useSafeAreaInsets().top }}>
      {canRestake || invites ? <PromoImage small /> : <FastImage source={coin} style={styles.coin} />}
      <HeaderWidgets>
        {invites ? (
          <StartEarning />
        ) : (
          <>
            <Growing />
            {canRestake ? <Restakable /> : <Earnings />}
          </>
        )}
      </HeaderWidgets>
    </HeaderGround>
  );
}

/**
 * A component of its own, so the flag hook runs only while this panel is mounted.
 */
const Earnings = () => (
  <GrowPanel type={useFeatureFlag(buttonType)}>
    <LifetimeEarnings />
  </GrowPanel>
);

/**
 * On a parent 375 wide the coin is 264 high and moves up by 64. Percentage margins are taken from
 * the parent's width, so the shift scales with the picture.
 */
const styles = StyleSheet.create({
  // Its light goes on behind the status bar.
  coin: { width: '100%', aspectRatio: 375 / 264, marginTop: `${(-64 / 375) * 100}%` },
});
