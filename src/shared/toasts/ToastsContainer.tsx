import { StyleSheet } from 'react-native';
import { TopToastsContainer } from 'libs/toasts';
import { rem } from 'src/shared/design';
import { useIsLocked } from 'src/shared/ui/ScreenLock/lockState';

/** Toasts wait behind the screen lock: they start afresh, with their full time, once it is open. */
const Top = () => (useIsLocked() ? null : <TopToastsContainer style={styles.top} />);

export const ToastsContainer = { Top };

const styles = StyleSheet.create({
  top: { position: 'absolute', top: rem(8), zIndex: 1, start: rem(16), end: rem(16) },
});
