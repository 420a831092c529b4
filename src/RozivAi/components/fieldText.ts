import type { TextStyle } from 'react-native';
import { textAlign } from 'platform/textAlign';
import { Colors, TextStyles, cfs, spacing } from 'src/shared/design';

/** Lets a text field look like a `TextStyles.BodyL`. */
export const fieldText: TextStyle = {
  ...TextStyles.RegularFont,
  ...textAlign.start,
  color: Colors.white,
  fontSize: cfs(20),
  lineHeight: cfs(28),
  letterSpacing: spacing(-0.2),
};
