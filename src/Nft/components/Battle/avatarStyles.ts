import { Colors } from 'src/shared/design';

type Gradient = readonly [string, string, ...string[]];

export interface AvatarGradientStyle {
  /** The colours from the top left corner to the bottom right one. */
  colors: Gradient;
  /** "outer" rings the picture, "inner" lies on its edge. */
  border: 'none' | 'outer' | 'inner';
  /** A player without a picture gets a purple disc behind the letter. */
  placeholderGradient: boolean;
}

export const purple: Gradient = [Colors.lightPurple, Colors.mediumPurple, Colors.lightPurple];

const ring = (colors: Gradient, border: 'outer' | 'inner' = 'outer'): AvatarGradientStyle => ({
  colors,
  border,
  placeholderGradient: true,
});

export const NftBattleV2Style = ring(['rgb(240, 70, 131)', 'rgb(234, 202, 165)']);
export const WhiteStyle = ring([Colors.white, Colors.white]);
export const WhiteInnerStyle = ring([Colors.white60, Colors.white60], 'inner');
/** Holds the place of a player. */
export const emptyStyle = ring([Colors.white10, Colors.white10]);
export const plainStyle: AvatarGradientStyle = { colors: purple, border: 'none', placeholderGradient: false };
