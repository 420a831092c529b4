import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type TextProps, type ViewStyle } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { heroScreen } from 'src/shared/testIds';
import { useBattleCoinsExchangeFeature } from '../../../../hooks/useBattleCoinsExchangeFeature';
import { AnimatedAmount } from '../../../AnimatedAmount';
import { PlusIcon } from '../../../icons';
import { BattleCoinLogoIcon } from '../../../shared/BattleCoinLogoIcon';
import { HeaderPill } from './HeaderPill';
import { shortenNumber } from './shortenNumber';

const messages = {
  battleCoins: {
    id: 'Nft.components.Battle.RozivNftBattleList.V2.BattleWallet.battleCoins',
    defaultMessage: '{battleCoins, number, ::.##}',
  },
};

interface Props {
  battleCoins?: number;
  /** Rolls to a new balance, which is shortened where it is long. */
  animate?: boolean;
  onAddCoinsTap?: () => void;
  onBattleWalletAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
}

// A large text would run under the plus.
const line = { numberOfLines: 1, maxFontSizeMultiplier: 1.1 };
const Amount = (props: TextProps) => <TextStyles.BodyM {...line} {...props} />;
const SmallAmount = (props: TextProps) => <TextStyles.BodyS {...line} {...props} />;

/** The player's battle coins. */
export function BattleWallet({
  battleCoins,
  animate = true,
  onAddCoinsTap,
  onBattleWalletAnimationFinish,
  style,
}: Props) {
  const { formatNumber } = useIntl();
  const { isExchangeEnabled } = useBattleCoinsExchangeFeature();
  const isNarrow = useIsNarrow();
  return (
    <HeaderPill
      disabled={!isExchangeEnabled || !onAddCoinsTap}
      onPress={onAddCoinsTap}
      style={[isExchangeEnabled && styles.withPlus, isExchangeEnabled && isNarrow && styles.narrow, style]}
    >
      <BattleCoinLogoIcon
        width={rem(16)}
        height={rem(16)}
        tint={Colors.white80}
        testID={heroScreen.battleCoinLogoIcon}
      />
      {battleCoins !== undefined &&
        (animate ? (
          <AnimatedAmount
            toValue={battleCoins}
            textComponent={isNarrow ? SmallAmount : Amount}
            numberFormatter={(value) => shortenNumber(value, formatNumber)}
            onAnimationFinish={onBattleWalletAnimationFinish}
            testID={heroScreen.battleCoinAmount}
          />
        ) : (
          <Amount>
            <FormattedMessage {...messages.battleCoins} values={{ battleCoins }} />
          </Amount>
        ))}
      {isExchangeEnabled && (
        <View style={styles.plus}>
          <PlusIcon size={20} testID={heroScreen.pinkPlus} />
        </View>
      )}
    </HeaderPill>
  );
}

const styles = StyleSheet.create({
  withPlus: { justifyContent: 'flex-start', paddingEnd: rem(36) },
  narrow: { gap: rem(4), paddingEnd: rem(30) },
  plus: { position: 'absolute', end: rem(8) },
});
