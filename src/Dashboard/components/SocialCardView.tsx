/*
 * Draws a card with an icon and two texts that opens a link when pressed anywhere. A press first
 * runs the caller's `onOpenLink` and then starts `openUrl`; the card does not learn whether the
 * link opened.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { homeScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';

interface Props {
  url: string;
  icon: ImageSourcePropType;
  cta: ReactNode;
  heading: ReactNode;
  /** Runs before the link opens. */
  onOpenLink: () => void;
  testID: string;
}

export function SocialCardView({ url, icon, cta, heading, onOpenLink, testID }: Props) {
  // `onOpenLink` is not awaited, so work that must be done before the link opens has to be
  // synchronous. If it throws, the link is not opened.
  const open = () => {
    onOpenLink();
    void openUrl(url);
  };
  return (
    <PressableScale delayAnimation onPress={open} style={styles.card} testID={testID}>
      <FastImage source={icon} aria-hidden style={styles.icon} testID={homeScreen.image} />
      <View style={styles.texts}>
        <TextStyles.BodyM style={styles.cta} testID={homeScreen.cta}>
          {cta}
        </TextStyles.BodyM>
        <TextStyles.TitleS testID={homeScreen.socialHeading}>{heading}</TextStyles.TitleS>
      </View>
    </PressableScale>
  );
}

/**
 * `flexShrink` on the texts lets a long heading wrap beside the icon instead of running out of the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rem(16),
    marginVertical: rem(8),
    padding: rem(20),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
  },
  icon: { width: rem(40), height: rem(40) },
  texts: { flexShrink: 1 },
  cta: { color: Colors.white60 },
});
