/*
 * Renders one lesson page: picture, title, text and, after the last read page, a closing card. The
 * text component owns the typing, and this one steers it through a ref: a tap reads the progress
 * and then either completes the text or pauses it and presents a warning. Closing the warning lets
 * the typing go on. When the text is complete, onComplete tells the parent, which later passes
 * isAnimated as false.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { learnScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PopupPresenter, type PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { useTypingSettings } from '../../flags';
import type { LessonPage } from '../../store/records';
import { FraudPopup } from './FraudPopup';
import { TypingIndicator } from './TypingIndicator';
import { TypingText, type TypingHandle } from './TypingText';

const messages = {
  title: { id: 'Learn.components.Lesson.PageView.title', defaultMessage: 'Nice work! ✨' },
  description: {
    id: 'Learn.components.Lesson.PageView.description',
    defaultMessage: 'You’ve reached the end of this lesson.',
  },
};

interface Props {
  page: LessonPage;
  /** The text types itself, until the page counts as read. */
  isAnimated: boolean;
  isLastPageRead: boolean;
  /** The text has been typed. */
  onComplete?: () => void;
}

/** One page. While its text is typed, a tap shows the rest, or warns who has read too little for that. */
export function PageView({ page: { title, image, content }, isAnimated, isLastPageRead, onComplete }: Props) {
  // Despite its name, percentToSkip is compared with a progress from 0 to 1, so half the text is
  // 0.5 and not 50.
  const { percentToSkip, speedMultiplier } = useTypingSettings();
  const text = useRef<TypingHandle>(null);
  const warning = useRef<PopupHandle>(null);

  // Say percentToSkip is 0.5 and the text has 200 characters. With 120 shown the progress is 0.6,
  // and a tap completes the text. With 40 shown it is 0.2, and the tap pauses and warns.
  const skip = () => {
    const progress = text.current?.state.progress;
    // A progress of 0 ends here as well as a missing ref, so a tap before the first word neither
    // skips nor warns.
    if (!isAnimated || !progress) return;
    if (progress >= percentToSkip) return text.current?.complete();
    // Pausing comes with the popup, or the text would type on behind it. The popup's onClose calls
    // play, and the typing resumes at the word where it stopped.
    text.current?.pause();
    warning.current?.present();
  };

  // The tap area spans the whole page but is no accessibility element itself, so that screen
  // readers still reach the title and the text inside it.
  return (
    <Pressable accessible={false} focusable={false} onPress={skip} style={styles.page}>
      {image ? (
        <FastImage
          source={{ uri: image }}
          aria-hidden
          style={styles.image}
          testID={learnScreen.imageLesson}
        />
      ) : (
        <View style={[styles.image, styles.placeholder]} testID={learnScreen.imageLesson} />
      )}
      <View style={styles.card}>
        <TextStyles.TitleM role="heading" testID={learnScreen.title}>
          {title}
        </TextStyles.TitleM>
        <TextStyles.BodyM style={styles.content} testID={learnScreen.lessonBody}>
          <TypingText
            // The typing begins anew when the lesson must be read again.
            key={String(isAnimated)}
            ref={text}
            animated={isAnimated}
            skipAnimationDelay
            speedMultiplier={speedMultiplier}
            onComplete={onComplete}
          >
            {content}
          </TypingText>
          {isAnimated && <TypingIndicator />}
        </TextStyles.BodyM>
      </View>
      {isLastPageRead && (
        <View style={styles.card}>
          <TextStyles.TitleS testID={learnScreen.subtitle}>
            <FormattedMessage {...messages.title} />
          </TextStyles.TitleS>
          <TextStyles.BodyM style={styles.content} testID={learnScreen.footnote}>
            <FormattedMessage {...messages.description} />
          </TextStyles.BodyM>
        </View>
      )}
      <PopupPresenter
        ref={warning}
        component={FraudPopup}
        swipeToClose
        tapBackgroundToClose
        onClose={() => text.current?.play()}
      />
    </Pressable>
  );
}

/**
 * The placeholder shares the picture's height and corners, so the title sits at the same place
 * with or without a picture.
 */
const styles = StyleSheet.create({
  page: { gap: rem(12), cursor: 'auto' },
  image: {
    height: rem(220),
    borderBottomLeftRadius: rem(16),
    borderBottomRightRadius: rem(16),
  },
  placeholder: { backgroundColor: 'rgb(184, 201, 200)' },
  card: {
    gap: rem(12),
    marginHorizontal: rem(16),
    padding: rem(16),
    borderRadius: rem(16),
    backgroundColor: Colors.white5,
  },
  content: { color: Colors.white80, lineHeight: rem(25) },
});
