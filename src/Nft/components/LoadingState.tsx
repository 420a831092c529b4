import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { Background } from 'src/shared/ui/Background/Background';
import { Loading } from 'src/shared/ui/Loading/Loading';

interface Props {
  title: ReactNode;
  subtitle: ReactNode;
  isLoading: boolean;
}

/** Covers a screen of the game while it has nothing to show yet. */
export function LoadingState({ title, subtitle, isLoading }: Props) {
  useEffect(() => {
    if (isLoading) Keyboard.dismiss();
  }, [isLoading]);

  if (!isLoading) return null;
  return (
    <View aria-live="polite" style={styles.cover}>
      <Background />
      <Loading />
      <TextStyles.TitleM style={styles.text}>{title}</TextStyles.TitleM>
      <TextStyles.BodyM style={[styles.text, styles.subtitle]}>{subtitle}</TextStyles.BodyM>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { marginHorizontal: rem(16), textAlign: 'center' },
  subtitle: { marginTop: rem(4), color: Colors.white60 },
});
