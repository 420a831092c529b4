/*
 * Shows the result of a battle as one line of text over a drawn band. The outcome picks the
 * message and a palette, which colours the text here and the rules and glow in the banner. The
 * banner lies behind the text and is stretched to the badge.
 */
import { useId } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Defs, Ellipse, LinearGradient, Path, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';
import { rem, TextStyles } from 'src/shared/design';
import { BattleOutcome } from '../../../store/enums';

const messages = {
  victory: {
    id: 'Nft.components.Battle.BattleSummary.BattleOutcomeMessageBadge.victory',
    defaultMessage: 'YOU WON',
  },
  defeat: {
    id: 'Nft.components.Battle.BattleSummary.BattleOutcomeMessageBadge.defeat',
    defaultMessage: 'YOU LOST',
  },
  draw: {
    id: 'Nft.components.Battle.BattleSummary.BattleOutcomeMessageBadge.draw',
    defaultMessage: 'IT’S A DRAW',
  },
};

const GOLD = { text: '#FFDF74', rule: ['#F19540', '#FFDF74'], glow: '#FAC662' };
const PALE = { text: '#D6E2FC', rule: ['#D6E2FC', '#D6E2FC'], glow: '#D6E2FC' };

/** How the battle has ended, on a banner. */
export function BattleOutcomeMessageBadge({ outcome }: { outcome: BattleOutcome }) {
  // The lookup of the message relies on this return, as an ongoing battle has no entry there.
  if (outcome === BattleOutcome.ONGOING) return null;
  // A defeat and a draw share the pale look, so only the words tell them apart.
  const look = outcome === BattleOutcome.VICTORY ? GOLD : PALE;
  return (
    <View style={styles.badge}>
      <Banner {...look} />
      <TextStyles.CalloutL style={{ color: look.text }}>
        <FormattedMessage {...messages[outcome]} />
      </TextStyles.CalloutL>
    </View>
  );
}

/** A band that fades out at both ends, between two thin rules. */
function Banner({ rule, glow }: typeof GOLD) {
  // The shapes refer to their gradients by id, and on the web ids count for the whole page, so
  // each banner makes its own.
  const [line, light, band] = [useId(), useId(), useId()];
  // The glow reaches 26 units up and down from the middle at 17, so it is cut off at the upper and
  // lower edge. The rules and their small trapezoids are one path, so that a single gradient spans
  // them from 0 to 311.
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 311 34"
      preserveAspectRatio="none"
      style={StyleSheet.absoluteFill}
    >
      <Defs>
        <LinearGradient id={line}>
          <Stop offset={0} stopColor={rule[0]} stopOpacity={0} />
          <Stop offset={0.5} stopColor={rule[1]} />
          <Stop offset={1} stopColor={rule[0]} stopOpacity={0} />
        </LinearGradient>
        <LinearGradient id={band}>
          <Stop offset={0} stopColor="#0A051C" stopOpacity={0} />
          <Stop offset={0.5} stopColor="#0A051C" stopOpacity={0.45} />
          <Stop offset={1} stopColor="#0A051C" stopOpacity={0} />
        </LinearGradient>
        <RadialGradient id={light}>
          <Stop offset={0} stopColor={glow} stopOpacity={0.5} />
          <Stop offset={1} stopColor={glow} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={311} height={34} fill={`url(#${band})`} />
      <Ellipse cx={155.5} cy={17} rx={110} ry={26} fill={`url(#${light})`} />
      <Path
        d="M0 0.5H311V1.5H0ZM0 32.5H311V33.5H0ZM64 0H84L80 3H68ZM227 0H247L243 3H231ZM68 31H80L84 34H64ZM231 31H243L247 34H227Z"
        fill={`url(#${line})`}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', height: rem(34), overflow: 'hidden' },
});
