/*
 * Turns a button's named options into the concrete colours, radius and padding that the kit's
 * frame draws. The options get their defaults first, then the functions of `look` map them to
 * values, and the lengths pass through `rem` on the way. All other props reach the frame as they
 * came.
 */
import { ButtonFrame, type ButtonFrameProps } from 'libs/design-kit/Button/ButtonFrame';
import { rem } from 'libs/design-kit/units';
import { getBackgroundColor, getBorderRadius, getPaddingSize, getTextColor } from './look';
import {
  ButtonBorderRadius,
  ButtonColor,
  ButtonSize,
  ButtonType,
  type ButtonHPaddingSize,
  type ButtonLoadingType,
} from './options';

export interface ButtonProps extends ButtonFrameProps {
  type?: ButtonType;
  size?: ButtonSize;
  color?: ButtonColor;
  borderRadius?: ButtonBorderRadius;
  hPaddingSize?: ButtonHPaddingSize;
  loadingType?: ButtonLoadingType;
  onPress: () => void;
}

/**
 * `loadingType` is taken out here so that it does not travel on to the frame with `props`.
 */
export function Button({
  type = ButtonType.PRIMARY,
  size = ButtonSize.BIG,
  color = ButtonColor.COLOURED,
  borderRadius = ButtonBorderRadius.ROUNDED,
  hPaddingSize,
  loadingType: _,
  ...props
}: ButtonProps) {
  // Only read, not taken out: the frame still gets `disabled` through the spread, ahead of the
  // computed props, which win over it.
  const { disabled = false } = props;
  const isBig = size === ButtonSize.BIG;
  return (
    <ButtonFrame
      {...props}
      isBig={isBig}
      textColor={getTextColor(type, color, disabled)}
      background={getBackgroundColor(type, color, disabled)}
      plateStyle={{
        borderRadius: rem(getBorderRadius(borderRadius)),
        paddingHorizontal: rem(getPaddingSize(isBig, hPaddingSize)),
      }}
      hasDarkLoader={type === ButtonType.PRIMARY && color === ButtonColor.WHITE}
      loaderHeight={rem(26)}
    />
  );
}
