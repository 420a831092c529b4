/*
 * Draws a round badge: a painted disc with a glyph in its middle and, if border colours are given,
 * a painted rim around it. The type picks the glyph from a fixed table, and the paints come from
 * the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, type SvgProps } from 'react-native-svg';
import { Colors, Icon, IconFilling, IconType, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { ScalableSvg } from '../ScalableSvg';
import { Painted } from '../Painted';
import { ProgressBarIconType, type ProgressBarIconProps } from './types';

/**
 * The first path is the open shackle, a stroke that ends in the air. The second holds body and
 * keyhole in one outline, and `evenodd` is what leaves the keyhole unfilled.
 */
const UnlockIcon = (props: SvgProps) => (
  <ScalableSvg size={[16, 16]} {...props}>
    <Path
      d="M5.2 7V4.3A2.8 2.8 0 0 1 10.6 3.2"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={1.6}
      strokeLinecap="round"
    />
    <Path
      d="M4 6.5H12Q13.8 6.5 13.8 8.3V13.2Q13.8 15 12 15H4Q2.2 15 2.2 13.2V8.3Q2.2 6.5 4 6.5ZM7.4 11.1V12.7H8.6V11.1A1.25 1.25 0 1 0 7.4 11.1Z"
      fill="#FFFFFF"
      fillRule="evenodd"
    />
  </ScalableSvg>
);

/**
 * Being a full record, the table makes the compiler ask for a glyph whenever a type is added. NONE
 * leaves the disc empty.
 */
const glyphs: Record<ProgressBarIconType, ReactNode> = {
  [ProgressBarIconType.NONE]: null,
  [ProgressBarIconType.LOCK]: <Icon type={IconType.LOCK} filling={IconFilling.FILLED} />,
  [ProgressBarIconType.UNLOCK]: <UnlockIcon />,
  [ProgressBarIconType.CHECK]: <Icon type={IconType.TICK} color={Colors.black} />,
  [ProgressBarIconType.CROWN]: (
    <Icon type={IconType.CROWN} filling={IconFilling.FILLED} color={Colors.black} />
  ),
};

/**
 * The rim is no border: its paint fills the whole circle and the disc, drawn later and inset by 2,
 * covers the middle. The order of the two matters.
 */
export const ProgressBarIcon = ({ type, bgColors, borderColors, style }: ProgressBarIconProps) => (
  <View style={[styles.circle, style]} testID={rewardsScreen.progressBarIcon}>
    {borderColors && <Painted paint={borderColors} style={StyleSheet.absoluteFill} />}
    <Painted paint={bgColors} style={styles.disc} testID={`rewardIcon-${type}`}>
      {glyphs[type]}
    </Painted>
  </View>
);

/**
 * The inner radius is the outer one less the margin, 16 - 2 = 14, which keeps the rim equally wide
 * all round.
 */
const styles = StyleSheet.create({
  circle: { width: rem(32), height: rem(32), borderRadius: rem(16), overflow: 'hidden' },
  disc: { flex: 1, margin: rem(2), borderRadius: rem(14), alignItems: 'center', justifyContent: 'center' },
});
