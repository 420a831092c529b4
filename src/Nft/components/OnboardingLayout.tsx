import type { ReactNode } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LinearGradient } from 'platform/gradient';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { GameLogo } from './shared/GameLogo';

/** The frame of screens that explain one thing of the game. */
export const OnboardingLayout = ({ children }: { children: ReactNode }) => (
  <SafeAreaView style={styles.screen}>
    <LinearGradient
      colors={['#230C3B', '#9B0D4D']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.panel}
    >
      <GameLogo style={styles.logo} />
      {children}
    </LinearGradient>
  </SafeAreaView>
);

export interface PageProps {
  title: ReactNode;
  subtitle: ReactNode;
  picture: ImageSourcePropType;
  /** Lies over the page. */
  children: ReactNode;
  titleTestID?: string;
  subtitleTestID?: string;
  pictureTestID?: string;
}

/** One thing of the game, in words and in a picture of 343 by 380. */
export const OnboardingPage = ({ title, subtitle, picture, children, ...testIDs }: PageProps) => (
  <OnboardingLayout>
    <TextStyles.TitleL role="heading" style={styles.title} testID={testIDs.titleTestID}>
      {title}
    </TextStyles.TitleL>
    <TextStyles.BodyM style={styles.subtitle} testID={testIDs.subtitleTestID}>
      {subtitle}
    </TextStyles.BodyM>
    <FastImage source={picture} resizeMode="contain" style={styles.picture} testID={testIDs.pictureTestID} />
    {children}
  </OnboardingLayout>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    paddingHorizontal: rem(16),
    paddingVertical: rem(8),
    backgroundColor: Colors.darkPurple,
  },
  panel: { flex: 1, borderRadius: rem(16), overflow: 'hidden' },
  logo: { width: rem(70), height: rem(42), margin: rem(16) },
  title: { marginHorizontal: rem(16), color: Colors.white },
  subtitle: { marginTop: rem(8), marginHorizontal: rem(16), color: Colors.white80 },
  // It gives way where long texts leave it less room. On phones it is less wide then.
  picture: {
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    aspectRatio: 343 / 380,
    marginVertical: 'auto',
  },
});
