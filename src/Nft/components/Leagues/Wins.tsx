/*
 * Formats a win count with the message its caller supplies, which lets each list keep its own
 * translation entry.
 */
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { Colors, TextStyles } from 'src/shared/design';
import { heroScreen } from 'src/shared/testIds';

/** How often somebody has won, by its caller's message. */
export const Wins = ({ message, value }: { message: MessageDescriptor; value: number }) => (
  <TextStyles.CalloutL testID={heroScreen.wins}>
    <FormattedMessage
      {...message}
      values={{
        value,
        // Renders whatever the message encloses in its g tag, so the unit appears smaller and
        // dimmer than the number.
        g: (unit: ReactNode) => (
          <TextStyles.Footnote key="unit" style={styles.unit}>
            {unit}
          </TextStyles.Footnote>
        ),
      }}
    />
  </TextStyles.CalloutL>
);

const styles = StyleSheet.create({ unit: { color: Colors.white60 } });
