/*
 * Maps a button's colour, type and disabled state to the colour of its label and of its plate,
 * with no state of its own.
 */
import { Colors } from '../Colors';
import { ButtonColor, ButtonType } from './options';

export function getTextColor(color: ButtonColor, type: ButtonType, disabled: boolean): string {
  if (color !== ButtonColor.WHITE && color !== ButtonColor.DARK_BLUE) return Colors.red;
  // A white primary button keeps its dark text when disabled; there just the plate changes, from
  // white to white30.
  if (color === ButtonColor.WHITE && type === ButtonType.PRIMARY) return Colors.darkBlue;
  return disabled ? Colors.white60 : Colors.white;
}

export function getBackgroundColor(color: ButtonColor, type: ButtonType, disabled: boolean): string {
  const isPrimary = type === ButtonType.PRIMARY;
  if (color === ButtonColor.DARK_BLUE) {
    if (!isPrimary) return Colors.darkBlue30;
    return disabled ? Colors.darkBlue60Fixed : Colors.darkBlue;
  }
  if (isPrimary) return disabled ? Colors.white30 : Colors.white;
  return disabled ? Colors.white10 : Colors.white30;
}
