import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { Colors, Icon, IconSize, rem, TextStyles, type IconType } from 'src/shared/design';

interface Props {
  icon?: IconType;
  iconSize?: IconSize;
  message: MessageDescriptor;
  foregroundColor?: string;
  backgroundColor?: string;
  /** The text shrinks to fit into one line. */
  oneline?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Says what to know before a payment in the game. */
export function Disclaimer({
  icon,
  iconSize = IconSize.SMALL,
  message,
  foregroundColor = Colors.white60,
  backgroundColor = Colors.white5,
  oneline = false,
  style,
}: Props) {
  const text = <FormattedMessage {...message} />;
  return (
    <View style={[styles.row, { backgroundColor }, style]}>
      {icon && <Icon type={icon} size={iconSize} color={foregroundColor} />}
      {oneline ? (
        <View style={styles.text}>
          <FittedLine as={TextStyles.Footnote} style={{ color: foregroundColor }}>
            {text}
          </FittedLine>
        </View>
      ) : (
        <TextStyles.Footnote style={[styles.text, { color: foregroundColor }]}>{text}</TextStyles.Footnote>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    minHeight: rem(36),
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
  },
  text: { flexShrink: 1 },
});
