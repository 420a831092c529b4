import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, rem, TextStyles } from 'src/shared/design';

interface Props {
  title: ReactNode;
  /** Stands under the title. */
  children?: ReactNode;
  buttons: ReactNode;
}

/** Covers the road while a run stands still. */
export function Interruption({ title, children, buttons }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.cover}>
      <TextStyles.TitleL role="heading" allowFontScaling={false} style={styles.title}>
        {title}
      </TextStyles.TitleL>
      {children}
      <View style={[styles.buttons, { bottom }]}>{buttons}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(16),
    paddingHorizontal: rem(50),
    backgroundColor: Colors.darkPurple80,
  },
  title: {
    ...TextStyles.HeroFont,
    fontSize: rem(42),
    lineHeight: rem(50),
    letterSpacing: rem(5),
    color: Colors.white,
    textAlign: 'center',
    textShadowColor: Colors.white,
    textShadowRadius: 5,
  },
  buttons: { position: 'absolute', left: 0, right: 0, gap: rem(8), padding: rem(16) },
});
