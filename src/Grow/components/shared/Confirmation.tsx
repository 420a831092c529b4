import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import topBlur from 'assets/images/grow/top_blur.webp';
import { useFrameSize } from 'platform/frame';
import type { PictureProps } from 'platform/picture/types';
import { rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { looks } from './looks';

/** A soft light behind the top of a screen. */
export const TopBlur = ({ isDoubled = false }) => (
  <>
    <FastImage source={topBlur} resizeMode="stretch" aria-hidden style={styles.blur} />
    {isDoubled && (
      <FastImage source={topBlur} resizeMode="stretch" aria-hidden style={[styles.blur, styles.raised]} />
    )}
  </>
);

interface Props {
  picture: PictureProps['source'];
  /** The part of the screen's width that the picture takes, where there is room. */
  pictureShare: number;
  title: ReactNode;
  heading?: MessageDescriptor;
  /** The card with the amount. */
  children: ReactNode;
  /** Stands in the panel at the bottom. */
  action: ReactNode;
  pictureTestID?: string;
  titleTestID?: string;
}

/** Shows what is about to be paid out, and takes the swipe. The picture gives way to the amount. */
export function Confirmation({
  picture,
  pictureShare,
  title,
  heading,
  children,
  action,
  pictureTestID = jarCreation.withdrawImage,
  titleTestID = jarCreation.withdrawTitle,
}: Props) {
  const side = useFrameSize().width * pictureShare;
  return (
    <>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={[styles.stage, { maxHeight: side }]}>
          <FastImage
            source={picture}
            resizeMode="contain"
            aria-hidden
            style={styles.picture}
            testID={pictureTestID}
          />
        </View>
        <View style={styles.texts}>
          <TextStyles.TitleL role="heading" style={looks.centred} testID={titleTestID}>
            {title}
          </TextStyles.TitleL>
          {heading && (
            <TextStyles.Footnote style={looks.centredDim} testID={jarCreation.withdrawHeading}>
              <FormattedMessage {...heading} />
            </TextStyles.Footnote>
          )}
        </View>
        {children}
      </ScrollView>
      <Accessory.View>{action}</Accessory.View>
    </>
  );
}

const styles = StyleSheet.create({
  blur: { position: 'absolute', top: 0, width: '100%', height: rem(360) },
  raised: { top: rem(-48) },
  content: { flexGrow: 1, justifyContent: 'center', gap: rem(16), padding: rem(16), paddingTop: 0 },
  stage: { flexGrow: 1, minHeight: rem(88) },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { gap: rem(4), paddingHorizontal: rem(24) },
});
