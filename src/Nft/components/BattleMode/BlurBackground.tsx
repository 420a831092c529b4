/*
 * Paints the coloured glow behind a card as two ellipses whose gradients fade to nothing at the
 * rim. The drawing keeps its proportions and is cropped to fill the card. The second colour is
 * painted first, so the first lies over it where they meet.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, Ellipse, RadialGradient, Stop, Svg } from 'react-native-svg';

export type ModeColors = readonly [string, string];

/** Two soft lights: the first hangs from the upper edge, the second shines from the far corner. */
export function BlurBackground({ colors }: { colors: ModeColors }) {
  // One id for each of the two colours, unique to this card, as several cards can show at once.
  const ids = [useId(), useId()];
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 343 190"
      preserveAspectRatio="xMidYMid slice"
      style={styles.ground}
    >
      <Defs>
        {colors.map((color, index) => (
          <RadialGradient key={index} id={ids[index]}>
            <Stop offset={0} stopColor={color} stopOpacity={0.9} />
            <Stop offset={0.5} stopColor={color} stopOpacity={0.5} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      <Ellipse cx={284} cy={4} rx={230} ry={120} transform="rotate(-18 284 4)" fill={`url(#${ids[1]})`} />
      <Ellipse cx={92} cy={8} rx={190} ry={170} fill={`url(#${ids[0]})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
