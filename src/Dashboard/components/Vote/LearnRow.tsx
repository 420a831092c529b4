import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';
import { Button, ButtonColor, ButtonSize, Colors, TextStyles, rem } from 'src/shared/design';
import { PressableScale } from 'src/shared/ui/PressableScale';

export interface LearnProps {
  /** The row has a lighter ground. */
  light?: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

interface Props extends LearnProps {
  messages: Record<'text' | 'action', MessageDescriptor>;
}

/** Leads to the proposal once more. */
export const LearnRow = ({ messages, light = false, onPress, onLayout, style }: Props) => (
  <PressableScale onPress={onPress} onLayout={onLayout} style={[styles.row, light && styles.light, style]}>
    <TextStyles.BodyM style={styles.text}>
      <FormattedMessage {...messages.text} />
    </TextStyles.BodyM>
    <Button size={ButtonSize.SMALL} color={ButtonColor.WHITE} onPress={onPress}>
      <FormattedMessage {...messages.action} />
    </Button>
  </PressableScale>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(12),
    padding: rem(12),
    paddingStart: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  light: { backgroundColor: Colors.white5 },
  text: { flex: 1, color: Colors.white60 },
});
