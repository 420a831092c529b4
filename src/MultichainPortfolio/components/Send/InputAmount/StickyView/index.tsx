/*
 * Puts together the lower panel of the amount screen: a network chip that overlaps a card with the
 * token, the presets and one main button. Presses on the chip, the token, the presets and the
 * review button go back to the parent, while the top-up navigates from here. The chip's layout is
 * kept in state and handed to the background, which cuts a notch to match. The amount and the
 * exact balance decide which main button is shown.
 */
import type { RefObject } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { Button, ButtonBorderRadius, ButtonColor, Icon, IconType, rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { BN, type Tokens } from 'src/utils/decimal';
import { useMultichainToken } from '../../../../hooks/useMultichainToken';
import {
  useMultichainTokenBalanceOnNetwork,
  useMultichainTokenDistributions,
} from '../../../../hooks/useNetworksOfToken';
import type { NetworkRecord } from '../../../../store/records';
import { SelectedChain } from '../../SelectedChain';
import { AmountBackground } from './AmountBackground';
import { AmountPresets } from './AmountPresets';
import { Token } from './Token';

const messages = {
  review: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.index.review',
    defaultMessage: 'Review transfer',
  },
  topup: {
    id: 'MultichainPortfolio.components.Send.InputAmount.StickyView.index.topup',
    defaultMessage: 'Top up',
  },
};

interface Props {
  symbol: string;
  network: NetworkRecord;
  amount: Tokens;
  /** Gets the network's chip, above which the other networks open. */
  chip: RefObject<View | null>;
  onPressNetwork: () => void;
  onPressToken: () => void;
  /**
   * Gets one of the presets' percentages, such as 25, and not an amount of tokens.
   */
  onPressPreset: (percentage: number) => void;
  onReview: () => void;
}

/** Stands on the keyboard: where from, of what, how much, and on to the summary. */
export function StickyView({
  symbol,
  network,
  amount,
  chip,
  onPressNetwork,
  onPressToken,
  onPressPreset,
  onReview,
}: Props) {
  const { navigate } = useAppNavigation();
  const token = useMultichainToken(symbol);
  const { exact } = useMultichainTokenBalanceOnNetwork(symbol, network.id);
  // One distribution or none leaves nothing to choose from, so the chip offers a choice from two
  // on.
  const hasChoices = useMultichainTokenDistributions(symbol, network.interface).length > 1;
  // Links the chip to the background, which leaves the notch out until the chip's width is above
  // zero.
  const [chipLayout, onChipLayout] = useOnLayout();
  // An amount equal to the balance is still covered: with a balance of 5, an amount of 5 can go on
  // to the review and 5.01 leads to the top-up. An amount of 0 is covered as well, but leaves the
  // review button disabled.
  const isCovered = new BN(amount).lte(exact);

  // The chip's wrapper is marked as not collapsable because React Native may drop views that only
  // do layout, and the ref needs a native view behind it.
  return (
    <Animated.View entering={FadeInDown.duration(300)} style={styles.panel}>
      <View ref={chip} collapsable={false} style={styles.chip}>
        <SelectedChain
          network={network}
          hasChoices={hasChoices}
          onPress={onPressNetwork}
          onLayout={onChipLayout}
        />
      </View>
      <View style={styles.card}>
        <AmountBackground buttonLayout={chipLayout} />
        {token && <Token token={token} network={network} onPress={onPressToken} />}
        <AmountPresets onPress={onPressPreset} />
        {isCovered ? (
          <Button
            borderRadius={ButtonBorderRadius.ROUNDED_16}
            disabled={!new BN(amount).gt(0)}
            onPress={onReview}
          >
            <FormattedMessage {...messages.review} />
          </Button>
        ) : (
          <Button
            color={ButtonColor.WHITE}
            borderRadius={ButtonBorderRadius.ROUNDED_16}
            icon={<Icon type={IconType.CARD} color="#151127" />}
            onPress={() => navigate('TopUp')}
          >
            <FormattedMessage {...messages.topup} />
          </Button>
        )}
      </View>
    </Animated.View>
  );
}

/**
 * How far the chip reaches down over the card. The card's top padding adds the same unscaled
 * number, so its content starts rem(16) below the chip's lower edge; change both uses together.
 */
const OVERLAP = 22;

/**
 * The card comes after the chip and would be drawn over it without the chip's zIndex.
 */
const styles = StyleSheet.create({
  panel: { paddingHorizontal: rem(16) },
  chip: { alignSelf: 'center', maxWidth: '70%', marginBottom: -OVERLAP, zIndex: 1 },
  card: { gap: rem(12), padding: rem(16), paddingTop: OVERLAP + rem(16) },
});
