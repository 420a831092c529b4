import type { FC } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { rem } from '../units';
import { glyphs } from './glyphs';
import { IconFilling, IconSize, type IconType } from './iconEnums';

export type Drawing = FC<{ color: string; testID?: string }>;
type Fillings = Record<IconFilling, Drawing>;
export type IconEntry = Drawing | Record<IconSize, Drawing> | Record<IconSize, Fillings>;

const { BIG, SMALL } = IconSize;
const { OUTLINE, FILLED } = IconFilling;

// A browser would squeeze it beside a long text.
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } });

function createDrawing(name: string, size: IconSize, path: string): Drawing {
  const edge = rem(Number(size));
  const Glyph: Drawing = ({ color, testID }) => (
    <Svg width={edge} height={edge} viewBox="0 0 256 256" style={styles.drawing} testID={testID}>
      <Path d={path} fill={color} />
    </Svg>
  );
  Glyph.displayName = name;
  return Glyph;
}

/** There are as many kinds of drawing as the type has paths. */
function createEntry(type: string, [small, big, filled]: string[]): IconEntry {
  const name = type.charAt(0).toUpperCase() + type.slice(1);
  if (!big) return createDrawing(name, BIG, small!);
  const outlines = {
    [SMALL]: createDrawing(name, SMALL, small!),
    [BIG]: createDrawing(`${name}Big`, BIG, big),
  };
  if (!filled) return outlines;
  return {
    [SMALL]: { [OUTLINE]: outlines[SMALL], [FILLED]: createDrawing(`${name}Filled`, SMALL, filled) },
    [BIG]: { [OUTLINE]: outlines[BIG], [FILLED]: createDrawing(`${name}BigFilled`, BIG, filled) },
  };
}

export const icons = Object.fromEntries(
  Object.entries(glyphs).map(([type, paths]) => [type, createEntry(type, paths)]),
) as Record<IconType, IconEntry>;
