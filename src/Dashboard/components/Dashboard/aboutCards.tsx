/*
 * Provides two pressable home cards that differ in layout: one sets a picture beside its texts,
 * the other stacks its texts over a gradient with a logo motif. Both get their texts as ready
 * nodes and their press handler from the caller, so no wording or navigation is decided here. Both
 * end in the same pill, which only looks like a button: the press belongs to the HomeCard around
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import logo from 'assets/images/home/abstract_logo.webp';
import { LinearGradient } from 'platform/gradient';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { CardMotif, HomeCard, cardSpacing } from './HomeCard';

interface Props {
  heading: ReactNode;
  cta: ReactNode;
  handlePress: () => void;
  testID: string;
}

/**
 * It has no press handler of its own; giving it one would add a second press target inside a card
 * that already is one.
 */
const Pill = ({ children }: { children: ReactNode }) => (
  <View style={styles.pill}>
    <TextStyles.CalloutM>{children}</TextStyles.CalloutM>
  </View>
);

/**
 * The row stretches its children, so the picture is at least rem(140) high and grows with longer
 * texts. The text column takes the remaining width and keeps the heading at the top and the pill
 * at the bottom, at least rem(12) apart.
 */
export const AboutCardView = ({
  img,
  heading,
  cta,
  handlePress,
  testID,
}: Props & { img: ImageSourcePropType }) => (
  <HomeCard onPress={handlePress} style={cardSpacing} testID={testID}>
    <LinearGradient colors={['rgba(200, 160, 255, 0.18)', 'rgba(200, 160, 255, 0.08)']} style={styles.row}>
      <FastImage source={img} aria-hidden style={styles.picture} />
      <View style={styles.texts}>
        <TextStyles.TitleS testID={homeScreen.aboutCardHeading}>{heading}</TextStyles.TitleS>
        <Pill>{cta}</Pill>
      </View>
    </LinearGradient>
  </HomeCard>
);

/**
 * The logo comes first so that the texts, which follow it, are drawn over it where they meet.
 */
export const FAQCard = ({
  heading,
  description,
  cta,
  handlePress,
  testID,
}: Props & { description: ReactNode }) => (
  <HomeCard onPress={handlePress} style={cardSpacing} testID={testID}>
    <LinearGradient colors={['#A51294', '#2A0B55']} style={styles.faq}>
      <CardMotif source={logo} ratio={1} style={styles.logo} />
      <TextStyles.TitleS>{heading}</TextStyles.TitleS>
      <TextStyles.BodyM style={styles.description}>{description}</TextStyles.BodyM>
      <Pill>{cta}</Pill>
    </LinearGradient>
  </HomeCard>
);

/**
 * The pill needs alignSelf, because the text column would otherwise stretch it to the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  picture: { width: rem(140), minHeight: rem(140) },
  texts: { flex: 1, justifyContent: 'space-between', gap: rem(12), padding: rem(16) },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: rem(12),
    paddingVertical: rem(8),
    borderRadius: rem(16),
    backgroundColor: Colors.white10,
  },
  faq: { alignItems: 'flex-start', padding: rem(16) },
  logo: { end: -rem(14), maxWidth: '44%' },
  description: { maxWidth: '60%', marginTop: rem(4), marginBottom: rem(16), color: Colors.white80 },
});
