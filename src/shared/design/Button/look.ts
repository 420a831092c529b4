/*
 * Maps a button's options to colours and lengths in pure functions. Label and fill are worked out
 * separately from the same type, colour and disabled state, so a change to one has to be matched
 * in the other. Lengths come from partial tables with a fixed number for whatever they don't list.
 */
import { Colors } from '../Colors';
import { ButtonBorderRadius, ButtonColor, ButtonHPaddingSize, ButtonType } from './options';

/** From the left edge to the right edge; a flat fill is the same colour twice. */
type Background = readonly [left: string, right: string];

const flat = (color: string): Background => [color, color];

export function getTextColor(type: ButtonType, color: ButtonColor, disabled: boolean) {
  // Has to come before the general rule, which would put a white label on the white fill.
  if (type === ButtonType.PRIMARY && color === ButtonColor.WHITE)
    return disabled ? '#151127' : Colors.darkPurple;
  return disabled || type === ButtonType.TERTIARY ? Colors.white60 : Colors.white;
}

export function getBackgroundColor(type: ButtonType, color: ButtonColor, disabled: boolean): Background {
  // Decided before the colour, so neither colour nor disabled state gives a tertiary button a
  // fill.
  if (type === ButtonType.TERTIARY) return flat('transparent');
  const isPrimary = type === ButtonType.PRIMARY;
  switch (color) {
    case ButtonColor.COLOURED:
      if (disabled) return flat(Colors.darkPurple30);
      return isPrimary ? ['#A51294', Colors.pink] : [Colors.darkPurple, Colors.mediumPurple];
    case ButtonColor.WHITE:
      if (isPrimary) return flat(disabled ? Colors.white30 : Colors.white);
      return flat(disabled ? Colors.white10 : Colors.white30);
    case ButtonColor.DARK:
      return flat(disabled ? Colors.darkPurple10 : Colors.darkPurple30);
    // SEMIWHITE ends up here, as does an unknown colour. The fill is the same when disabled; only
    // the label dims.
    default:
      return flat(Colors.white30);
  }
}

/**
 * ROUNDED is left out on purpose of the lookup below: it gets the fallback of 24.
 */
const radii: Partial<Record<ButtonBorderRadius, number>> = {
  [ButtonBorderRadius.ROUNDED_16]: 16,
  [ButtonBorderRadius.ROUNDED_12]: 12,
  [ButtonBorderRadius.ROUNDED_8]: 8,
  [ButtonBorderRadius.SQUARE]: 0,
};

/** In design units. */
export const getBorderRadius = (borderRadius: ButtonBorderRadius) => radii[borderRadius] ?? 24;

/**
 * MEDIUM has no entry and gets 12: a small button without a padding of its own asks for MEDIUM,
 * finds nothing and takes the fallback.
 */
const paddings: Partial<Record<ButtonHPaddingSize, number>> = {
  [ButtonHPaddingSize.BIG]: 24,
  [ButtonHPaddingSize.SMALL]: 8,
};

/** In design units. */
export const getPaddingSize = (isBig: boolean, size?: ButtonHPaddingSize) =>
  paddings[size ?? (isBig ? ButtonHPaddingSize.BIG : ButtonHPaddingSize.MEDIUM)] ?? 12;
