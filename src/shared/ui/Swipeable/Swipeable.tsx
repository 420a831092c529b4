import { StyleSheet, View } from 'react-native';
import { TextStyles } from 'src/shared/design/TextStyles';
import { jarCreation } from 'src/shared/testIds/jarCreation';
import { SwipeableButton, type SwipeableProps } from './SwipeableButton';

/** The swipe control for a plain text. An owner that has to reset it uses `SwipeableButton`. */
export const Swipeable = ({ children, ...props }: SwipeableProps) => (
  <View>
    <SwipeableButton {...props}>
      <TextStyles.CalloutL style={styles.label} testID={jarCreation.swipeableAction}>
        {children}
      </TextStyles.CalloutL>
    </SwipeableButton>
  </View>
);

const styles = StyleSheet.create({ label: { textAlign: 'center' } });
