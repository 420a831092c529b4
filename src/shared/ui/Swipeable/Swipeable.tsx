import { View } from 'react-native';
import { jarCreation } from 'src/shared/testIds/jarCreation';
import { SwipeableButton, type SwipeableProps } from './SwipeableButton';
import { SwipeLabel } from './SwipeLabel';

/** The swipe control for a plain text. An owner that has to reset it uses `SwipeableButton` with a `SwipeLabel`. */
export const Swipeable = ({ children, ...props }: SwipeableProps) => (
  <View>
    <SwipeableButton {...props}>
      <SwipeLabel testID={jarCreation.swipeableAction}>{children}</SwipeLabel>
    </SwipeableButton>
  </View>
);
