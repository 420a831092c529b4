import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { canBlur } from 'platform/blur';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { NAV_BAR_HEIGHT } from 'libs/design-kit/NavigationBar/navBarHeight';

interface WarningViewProps {
  title?: ReactNode;
  message?: ReactNode;
}

export const WarningView = ({ title, message }: WarningViewProps) => (
  <View style={styles.pill} testID={general.notificationContainer}>
    {canBlur ? (
      <BlurView intensity={40} style={styles.ground} tint="dark" />
    ) : (
      <View style={[styles.ground, styles.plain]} />
    )}
    {title ? (
      <TextStyles.CalloutM style={styles.text} testID={general.notificationTitle}>
        {title}
      </TextStyles.CalloutM>
    ) : null}
    {message ? <TextStyles.Footnote style={styles.text}>{message}</TextStyles.Footnote> : null}
  </View>
);

const RADIUS = rem(20);

const styles = StyleSheet.create({
  // The screen below must not make the text unreadable.
  ground: { ...StyleSheet.absoluteFill, borderRadius: RADIUS, overflow: 'hidden' },
  plain: { backgroundColor: Colors.darkPurple },
  pill: {
    alignSelf: 'center',
    marginTop: NAV_BAR_HEIGHT,
    paddingVertical: rem(8),
    paddingHorizontal: rem(16),
    borderWidth: 1,
    borderColor: Colors.white30,
    borderRadius: RADIUS,
    backgroundColor: Colors.white10,
    overflow: 'hidden',
  },
  text: { color: Colors.white80, textAlign: 'center' },
});
