import { Children, type ComponentProps } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';

interface Props {
  message: MessageDescriptor;
  values: ComponentProps<typeof FormattedMessage>['values'];
  style?: StyleProp<ViewStyle>;
}

/** A message that holds drawings, as a row: within a line of text they would push the line apart. */
export const MessageRow = ({ message, values, style }: Props) => (
  <FormattedMessage {...message} values={values}>
    {(parts) => (
      <View style={[styles.row, style]}>
        {Children.map(parts, (part) =>
          typeof part === 'string' ? <TextStyles.CalloutL>{part.trim()}</TextStyles.CalloutL> : part,
        )}
      </View>
    )}
  </FormattedMessage>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: rem(8) } });
