/*
 * Lays out the promo cards of the dashboard: an optional picture behind a column of tag, title,
 * caption and button. The caller supplies the contents and one handler, which serves both the card
 * and its button, so a press on either does the same.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { CardButton, CardPicture, HomeCard, cardSpacing } from './HomeCard';

interface Props {
  /**
   * Without a picture the picture element is left out, and the text keeps its layout.
   */
  picture?: ImageSourcePropType;
  isMirrored?: boolean;
  /** Moves the text away from a picture whose subject stands where the lines start. */
  isTextAtEnd?: boolean;
  tag: ReactNode;
  title: ReactNode;
  caption: ReactNode;
  action: ReactNode;
  onPress: () => void;
  testID?: string;
}

/** A tag, a title, a caption and a button, on a picture. */
export const PromoCard = ({
  picture,
  isMirrored,
  isTextAtEnd,
  tag,
  title,
  caption,
  action,
  onPress,
  testID,
}: Props) => (
  <HomeCard onPress={onPress} style={cardSpacing} testID={testID}>
    {picture !== undefined && <CardPicture source={picture} isMirrored={isMirrored} />}
    <View style={[styles.content, isTextAtEnd && styles.contentAtEnd]}>
      {tag}
      <TextStyles.TitleL style={styles.title}>{title}</TextStyles.TitleL>
      <TextStyles.BodyM style={[styles.caption, !isTextAtEnd && styles.besidePicture]}>
        {caption}
      </TextStyles.BodyM>
      <CardButton onPress={onPress}>{action}</CardButton>
    </View>
  </HomeCard>
);

/**
 * Text at the end narrows the whole column to 62%, so the caption may fill it; otherwise only the
 * caption is narrowed, to 74% and at most rem(210).
 */
const styles = StyleSheet.create({
  content: { alignItems: 'flex-start', padding: rem(16) },
  contentAtEnd: { alignSelf: 'flex-end', width: '62%', minWidth: rem(200) },
  title: { marginTop: rem(12) },
  caption: { marginTop: rem(4), marginBottom: rem(16), color: Colors.white80 },
  besidePicture: { width: '74%', maxWidth: rem(210) },
});
