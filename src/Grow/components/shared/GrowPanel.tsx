import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem } from 'src/shared/design';
import { GrowButton } from './GrowButton';

/** The button that starts a jar, in a box with a line of figures below it. */
export const GrowPanel = ({ type, children }: { type?: string; children: ReactNode }) => (
  <LinearGradient colors={['rgba(10, 5, 28, 0)', Colors.darkPurple30]} style={styles.panel}>
    <GrowButton type={type} />
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({ panel: { borderRadius: rem(16) } });
