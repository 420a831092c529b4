/*
 * Draws the history icon and its translated label side by side on a rounded plate. It has no press
 * handler and no role of its own, so both have to come from whatever holds it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors, Icon, IconType, TextStyles, rem } from 'src/shared/design';

const messages = {
  title: { id: 'shared.ui.HistoryNavbarButton.HistoryNavbarButton.title', defaultMessage: 'History' },
};

interface Props {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Given to a navigation bar as its `rightButton`, which makes it pressable. */
export const HistoryNavbarButton = ({ style, testID }: Props) => (
  <View style={[styles.row, style]} testID={testID}>
    <Icon type={IconType.HISTORY} />
    <TextStyles.CalloutM>
      <FormattedMessage {...messages.title} />
    </TextStyles.CalloutM>
  </View>
);

/**
 * A minimum height, not a fixed one, so the plate can grow with enlarged text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(6),
    minHeight: rem(32),
    paddingHorizontal: rem(12),
    borderRadius: rem(12),
    backgroundColor: Colors.white30,
  },
});
