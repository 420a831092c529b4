import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { BarLayout } from 'libs/design-kit/NavigationBar/BarLayout';
import { touchReach } from 'libs/design-kit/touchReach';
import { IconType, rem, TextStyles } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { BarButton } from './BarButton';
import { LeftButtonType, NavigationBarSize, RightButtonType } from './types';

const messages = {
  back: { id: 'shared.ui.NavigationBar.NavigationBar.back', defaultMessage: 'Back' },
  close: { id: 'shared.ui.NavigationBar.NavigationBar.close', defaultMessage: 'Close' },
};

interface LeftItemProps {
  leftButtonType?: LeftButtonType;
  onLeftButtonPress?: () => void;
  isLeftButtonDisabled?: boolean;
  /** In place of the left button. */
  leftComponent?: ReactNode;
  /** Base of the left button's test id. */
  backButtonTestID?: string;
}

interface RightItemProps {
  rightButtonType?: RightButtonType;
  /** A press of the right button or of `rightButton`. */
  onRightButtonPress?: () => void;
  /** Made pressable; goes before `rightComponent`. */
  rightButton?: ReactNode;
  /** In place of the right button. */
  rightComponent?: ReactNode;
  /** Base of the right button's test id. */
  rightButtonTestId?: string;
}

interface TitleProps {
  title?: ReactNode;
  /** In place of the title's text. */
  titleComponent?: ReactNode;
  size?: NavigationBarSize;
  /** Base of the title's test id. */
  testID?: string;
}

interface NavigationBarProps extends LeftItemProps, RightItemProps, TitleProps {
  /** Set where the bar does not begin at the top of the window. */
  ignoreSafeArea?: boolean;
  paddingLeft?: number;
  paddingRight?: number;
  style?: StyleProp<ViewStyle>;
}

/** The header of a screen. Its title stays in the middle, whatever stands at the sides. */
export const NavigationBar = ({
  ignoreSafeArea,
  paddingLeft = 16,
  paddingRight = 16,
  style,
  ...items
}: NavigationBarProps) => (
  <BarLayout
    ignoreSafeArea={ignoreSafeArea}
    isSmall={items.size === NavigationBarSize.SMALL}
    left={<LeftItem {...items} />}
    right={<RightItem {...items} />}
    style={[{ paddingStart: rem(paddingLeft), paddingEnd: rem(paddingRight) }, style]}
    title={<Title {...items} />}
  />
);

function LeftItem({
  leftButtonType: type,
  onLeftButtonPress,
  isLeftButtonDisabled,
  leftComponent,
  backButtonTestID = general.navigationBarBackButton,
}: LeftItemProps) {
  if (leftComponent) return leftComponent;
  if (type === undefined) return null;
  return (
    <BarButton
      disabled={isLeftButtonDisabled}
      icon={leftIcons[type]}
      label={type === LeftButtonType.BACK ? messages.back : messages.close}
      onPress={onLeftButtonPress}
      testID={`${backButtonTestID}-${type}`}
    />
  );
}

function RightItem({
  rightButtonType: type,
  onRightButtonPress,
  rightButton,
  rightComponent,
  rightButtonTestId = 'navigationBarRightButton',
}: RightItemProps) {
  if (rightButton) {
    return (
      <TouchableOpacity onPress={onRightButtonPress} role="button" style={touchReach(10)}>
        {rightButton}
      </TouchableOpacity>
    );
  }
  if (rightComponent) return rightComponent;
  if (type === undefined) return null;
  return (
    <BarButton
      icon={rightIcons[type]}
      label={messages.close}
      onPress={onRightButtonPress}
      testID={`${rightButtonTestId}-${type}`}
    />
  );
}

/** A title that is too long shrinks. */
function Title({ title, titleComponent, size, testID = general.navigationBar }: TitleProps) {
  if (titleComponent || !title) return titleComponent;
  const isSmall = size === NavigationBarSize.SMALL;
  return (
    <FittedLine
      as={isSmall ? TextStyles.CalloutL : TextStyles.TitleS}
      allowFontScaling={false}
      role="heading"
      style={styles.title}
      testID={`${testID}-${isSmall ? 'titleSmall' : 'title'}`}
    >
      {title}
    </FittedLine>
  );
}

const leftIcons = {
  [LeftButtonType.BACK]: IconType.NAVIGATION_BACK,
  [LeftButtonType.CLOSE]: IconType.CROSS,
  [LeftButtonType.DOWN]: IconType.CHEVERON_DOWN,
};

const rightIcons = {
  [RightButtonType.CLOSE]: IconType.CROSS,
  [RightButtonType.DOWN]: IconType.CHEVERON_DOWN,
};

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
