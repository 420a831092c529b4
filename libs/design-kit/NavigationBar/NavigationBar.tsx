import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { locales } from 'platform/locales';
import { IconType } from '../icons/iconEnums';
import { BarButton } from './BarButton';
import { BarLayout } from './BarLayout';
import { BarTitle } from './BarTitle';
import { LeftButtonType, NavigationBarSize, RightButtonType } from './options';

interface NavigationBarProps {
  /** Text, or an element that is drawn as it is. */
  title?: ReactNode;
  size?: NavigationBarSize;
  /** Set where the bar does not begin at the top of the window. */
  ignoreSafeArea?: boolean;
  leftButtonType?: LeftButtonType;
  onLeftButtonPress?: () => void;
  /** In place of the left button. */
  leftComponent?: ReactNode;
  rightButtonType?: RightButtonType;
  onRightButtonPress?: () => void;
  /** In place of the right button. */
  rightComponent?: ReactNode;
  buttonsBackgroundColor?: string;
  buttonsIconColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The header of a screen. It reports presses and leaves it to the screen to go anywhere. */
export function NavigationBar({
  title,
  size,
  ignoreSafeArea,
  leftButtonType,
  onLeftButtonPress,
  leftComponent,
  rightButtonType,
  onRightButtonPress,
  rightComponent,
  buttonsBackgroundColor: plateColor,
  buttonsIconColor: iconColor,
  style,
  testID,
}: NavigationBarProps) {
  const isSmall = size === NavigationBarSize.SMALL;
  const colors = { iconColor, plateColor };
  const leftButton = leftButtonType && (
    <BarButton {...colors} icon={leftIcons[leftButtonType]} onPress={onLeftButtonPress} testID={LEFT} />
  );
  const rightButton = rightButtonType && (
    <BarButton {...colors} icon={IconType.INFO} onPress={onRightButtonPress} testID={RIGHT} />
  );
  return (
    <BarLayout
      ignoreSafeArea={ignoreSafeArea}
      isSmall={isSmall}
      left={leftComponent || leftButton}
      leftTestID={`${LEFT}-${leftButtonType ?? ''}`}
      right={rightComponent || rightButton}
      rightTestID={`${RIGHT}-${rightButtonType ?? ''}`}
      style={style}
      testID={testID}
      title={<BarTitle isSmall={isSmall}>{title}</BarTitle>}
    />
  );
}

const LEFT = 'navigationBarBackButton';
const RIGHT = 'navigationBarRightButton';

const leftIcons = {
  [LeftButtonType.BACK]: locales.isRTL() ? IconType.CHEVERON_RIGHT : IconType.CHEVERON_LEFT,
  [LeftButtonType.CLOSE]: IconType.CROSS,
};
