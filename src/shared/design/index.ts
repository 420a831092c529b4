/** The one entry through which screens take colours, sizes, text styles and basic controls. */
export { Colors } from './Colors';
export { TextStyles, TextType } from './TextStyles';
export { cfs, cfsAbsolute, rem, spacing, spacingAbsolute } from 'libs/design-kit/units';
