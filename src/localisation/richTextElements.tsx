import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, Text } from 'react-native';

const messages = {
  steps: { id: 'localisation.richTextElements.steps', defaultMessage: 'steps' },
};

// Both signs take size, colour and line height from the text around them. Only the app's own font knows them, so screen
// readers get their names.

export const RozivSymbol = () => (
  <Text role="img" aria-label="ROZIV" style={styles.symbol}>
    {'\uE803'}
  </Text>
);

export const StepsSymbol = () => (
  <Text role="img" aria-label={useIntl().formatMessage(messages.steps)} style={styles.symbol}>
    {'\uE804'}
  </Text>
);

/** Values that every message may name without its caller passing them. */
export const richTextElements = {
  br: '\n',
  nbsp: '\u00A0',
  roziv: <RozivSymbol />,
  steps: <StepsSymbol />,
} satisfies Record<string, ReactNode>;

const styles = StyleSheet.create({
  // Static, or a browser keeps a paint layer for each sign.
  symbol: { fontFamily: 'roziv_font', position: 'static' },
});
