import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';

/** The token's sign and the steps sign take size, colour and line height from the text around them. */
export const RozivSymbol = () => <Text style={styles.symbol}>{'\uE803'}</Text>;
export const StepsSymbol = () => <Text style={styles.symbol}>{'\uE804'}</Text>;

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
