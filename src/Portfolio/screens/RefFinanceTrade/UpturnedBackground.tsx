import { StyleSheet } from 'react-native';
import { Background } from 'src/shared/ui/Background/Background';

/** The app's ground with its glow at the bottom, which the bars of the swap screens leave free. */
export const UpturnedBackground = () => <Background style={styles.ground} />;

const styles = StyleSheet.create({ ground: { transform: [{ scaleY: -1 }] } });
