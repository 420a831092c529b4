import { Colors } from '../Colors';
import { IconFilling, IconSize, type IconType } from './iconEnums';
import { icons, type Drawing } from './icons';

interface IconProps {
  type?: IconType;
  size?: IconSize;
  filling?: IconFilling;
  color?: string;
  testID?: string;
}

/** Draws a glyph, or nothing where there is none for what is asked: types also come from data. */
export function Icon({
  type,
  size = IconSize.SMALL,
  filling = IconFilling.OUTLINE,
  color = Colors.white,
  testID,
}: IconProps) {
  const Glyph = findDrawing(type, size, filling);
  return Glyph ? <Glyph color={color} testID={testID} /> : null;
}

function findDrawing(...keys: (string | undefined)[]): Drawing | undefined {
  let entry: unknown = icons;
  for (const key of keys) {
    if (typeof entry === 'function') break;
    entry = member(entry, key);
  }
  return typeof entry === 'function' ? (entry as Drawing) : undefined;
}

const member = (table: unknown, key: string | undefined): unknown =>
  table && key && Object.hasOwn(table, key) ? (table as Record<string, unknown>)[key] : undefined;
