/*
 * Puts the poll reminder's picture behind a bottom sheet, taking over nothing but the sheet's
 * `style`.
 */
import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import background from 'assets/images/polls/reminder_background.webp';
import { PictureBackground } from 'src/shared/ui/BottomSheet/PictureBackground';

export const BottomSheetBackground = ({ style }: Pick<BottomSheetBackgroundProps, 'style'>) => (
  <PictureBackground source={background} style={style} />
);
