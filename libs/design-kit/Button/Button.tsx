import { StyleSheet } from 'react-native';
import { rem } from '../units';
import { ButtonFrame, type ButtonFrameProps } from './ButtonFrame';
import { getBackgroundColor, getTextColor } from './look';
import { ButtonColor, ButtonSize, ButtonType } from './options';

export interface ButtonProps extends ButtonFrameProps {
  type?: ButtonType;
  size?: ButtonSize;
  color?: ButtonColor;
}

export function Button({
  type = ButtonType.PRIMARY,
  size = ButtonSize.BIG,
  color = ButtonColor.WHITE,
  style,
  ...props
}: ButtonProps) {
  const { disabled = false } = props;
  const isBig = size === ButtonSize.BIG;
  const background = getBackgroundColor(color, type, disabled);
  return (
    <ButtonFrame
      {...props}
      isBig={isBig}
      textColor={getTextColor(color, type, disabled)}
      background={[background, background]}
      plateStyle={isBig ? styles.big : styles.small}
      hasDarkLoader={color === ButtonColor.WHITE}
      loaderHeight={isBig ? rem(30) : rem(20)}
      style={[style, disabled ? styles.disabled : styles.enabled]}
    />
  );
}

const styles = StyleSheet.create({
  enabled: { opacity: 1 },
  disabled: { opacity: 0.6 },
  big: { borderRadius: rem(16), paddingHorizontal: rem(20) },
  small: { borderRadius: rem(16), paddingHorizontal: rem(12) },
});
