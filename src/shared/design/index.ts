/** The one entry through which screens take colours, sizes, text styles and basic controls. */
export { Colors, pinkGradient } from './Colors';
export { TextStyles, TextType } from './TextStyles';
export { cfs, cfsAbsolute, rem, spacing, spacingAbsolute } from 'libs/design-kit/units';
export { Button } from './Button/Button';
export {
  ButtonBorderRadius,
  ButtonColor,
  ButtonHPaddingSize,
  ButtonLoadingType,
  ButtonSize,
  ButtonType,
} from './Button/options';
export { CloseButton, CloseButtonBig } from './CloseButton';
export { Footer } from 'libs/design-kit/Footer';
export { Icon } from 'libs/design-kit/icons/Icon';
export { IconFilling, IconPosition, IconSize, IconType } from 'libs/design-kit/icons/iconEnums';
export { Instruction } from 'libs/design-kit/Instruction';
export { Instructions } from 'libs/design-kit/Instructions';
export { NavigationBar } from 'libs/design-kit/NavigationBar/NavigationBar';
export { LeftButtonType, NavigationBarSize, RightButtonType } from 'libs/design-kit/NavigationBar/options';
