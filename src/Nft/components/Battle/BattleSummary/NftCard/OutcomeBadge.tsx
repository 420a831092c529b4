/*
 * Draws a plaque with a side's avatar and a word for its result. The outcome chooses between two
 * palettes for text, fill and outline, and the shape behind stretches to the width that the
 * contents take.
 */
import { useId } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type TextProps } from 'react-native';
import { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { GradientText } from 'platform/gradientText';
import { rem, TextStyles } from 'src/shared/design';
import { FillingSvg } from 'src/shared/ui/FillingSvg';
import { BattleOutcome } from '../../../../store/enums';
import { PlayerAvatar } from '../../PlayerAvatar';
import type { SideInfo } from '../types';

const messages = {
  victory: {
    id: 'Nft.components.Battle.BattleSummary.NftCard.OutcomeBadge.victory',
    defaultMessage: 'WINNER',
  },
  defeat: {
    id: 'Nft.components.Battle.BattleSummary.NftCard.OutcomeBadge.defeat',
    defaultMessage: '2nd Place',
  },
  draw: { id: 'Nft.components.Battle.BattleSummary.NftCard.OutcomeBadge.draw', defaultMessage: 'DRAW' },
};

const GOLD = { text: ['#F19540', '#FFDF74'], fill: '#FEDD88', edge: ['#F29742', '#FFE692'] } as const;
const SILVER = {
  text: ['#FBFCFF', '#D6E2FC', '#FFFFFF'],
  fill: '#D5E2FB',
  edge: ['#D6E2FC', '#D6E2FC'],
} as const;

/**
 * The text that the gradient colours. It keeps to one line unless the props, spread last, say
 * otherwise.
 */
const Line = (props: TextProps) => <TextStyles.CalloutM numberOfLines={1} {...props} />;

/** How a side has done, on a plaque above its card. */
export function OutcomeBadge({ player, outcome, isBot }: SideInfo) {
  // Both sides can show a badge at once, and on the web an id counts for the whole page, so each
  // outline needs its own.
  const edge = useId();
  // Silver covers a draw, a defeat and an ongoing battle. The last has no message, so the plaque
  // then holds the avatar alone.
  const look = outcome === BattleOutcome.VICTORY ? GOLD : SILVER;
  return (
    <View style={styles.badge}>
      <FillingSvg viewBox="0 0 97 38" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id={edge}>
            <Stop offset={0} stopColor={look.edge[0]} />
            <Stop offset={1} stopColor={look.edge[1]} />
          </LinearGradient>
        </Defs>
        <Path
          d="M0.5 6Q0.5 0.5 6 0.5H87L96.5 10V32Q96.5 37.5 91 37.5H10L0.5 28Z"
          fill={look.fill}
          fillOpacity={0.1}
          stroke={`url(#${edge})`}
        />
      </FillingSvg>
      <PlayerAvatar isNamed player={player} bot={isBot} size={22} />
      {outcome !== BattleOutcome.ONGOING && (
        <GradientText as={Line} colors={look.text}>
          <FormattedMessage {...messages[outcome]} />
        </GradientText>
      )}
    </View>
  );
}

/**
 * The least width and the height match the drawing's 97 by 38. A wider badge has its slanted
 * corners pulled out sideways.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(5),
    minWidth: rem(97),
    height: rem(38),
    paddingHorizontal: rem(10),
  },
});
