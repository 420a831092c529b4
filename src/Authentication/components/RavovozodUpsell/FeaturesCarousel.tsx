/*
 * Shows the features as pages that the user swipes through, with dots between the pictures and the
 * texts. One shared position, counted in pages, moves both rows on the UI thread. A rounded copy
 * of it is kept in React state for what needs a render: the dots, the spoken label and which page
 * is hidden from screen readers.
 */
import { useState, type ReactNode } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { clamp, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useFrameSize } from 'platform/frame';
import { PAGING_DIRECTION } from 'platform/paging/feel';
import { usePagedRow, usePaging } from 'platform/paging/usePaging';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { dotHeight, Pager } from './Pager';
import { ravovozodFeatures, type RavovozodFeature } from './ravovozodFeatures';

/**
 * Taken once from a fixed list that must not be empty, because the label below reads the title of
 * the present page without a check.
 */
const count = ravovozodFeatures.length;

/**
 * What the companion app opens up, page by page, as wide as the screen. Pictures and texts are two rows that move
 * together around the dots: so all texts take the height of the longest, and the pictures share the rest. @shared
 */
export function FeaturesCarousel({ style, ...props }: ViewProps) {
  const { formatMessage } = useIntl();
  const { width } = useFrameSize();
  // The interval is the distance between two pages, so it must equal the width each page is given
  // in the row, or the pages would come to rest off centre.
  const { position, gesture, adjustable } = usePaging({ count, interval: width, oneAtATime: true });
  const [page, setPage] = useState(0);
  // State changes only when the rounded page does, so a swipe causes a render per page and not per
  // frame. Moving from 0.4 to 0.6 goes from page 0 to page 1 and sets the state once. The clamp
  // keeps an overshoot in range: with three pages, 2.6 would round to 3 but is held at 2.
  useAnimatedReaction(
    () => Math.round(clamp(position.get(), 0, count - 1)),
    (now, before) => {
      // The reaction runs on the UI thread, where React state cannot be set directly, so the call
      // is handed to the React Native thread.
      if (now !== before) scheduleOnRN(setPage, now);
    },
  );

  // Lays all pages side by side: three pages on a screen 360 wide make a row of 1080, of which the
  // window shows one page. All of them stay mounted, so those out of view are hidden from screen
  // readers. The moving style comes last, so rowStyle cannot override it.
  const row = (moved: object, draw: (item: RavovozodFeature) => ReactNode, rowStyle?: ViewStyle) => (
    <Animated.View style={[styles.row, { width: width * count }, rowStyle, moved]}>
      {ravovozodFeatures.map((item, index) => (
        <View key={item.id} aria-hidden={index !== page} style={[styles.page, { width }]}>
          {draw(item)}
        </View>
      ))}
    </Animated.View>
  );
  // Each row has its own animated style, yet both derive from the same position and width, so
  // pictures and texts stay in step. These are hook calls and must stay outside of row.
  const [picturesMoved, textsMoved] = [usePagedRow(position, width), usePagedRow(position, width)];

  // The dots run from left to right in every language, while the pages may run the other way. With
  // a negative direction the index is therefore mirrored: page 0 of three lights the dot at index
  // 2, the rightmost one.
  return (
    <View {...props} style={[styles.carousel, style]}>
      <GestureDetector gesture={gesture}>
        <View style={[styles.window, { width }]}>
          {row(
            picturesMoved,
            ({ imageSource }) => (
              <FastImage source={imageSource} resizeMode="contain" style={styles.picture} />
            ),
            styles.pictures,
          )}
          <View style={styles.dots}>
            <Pager
              {...adjustable}
              aria-label={formatMessage(ravovozodFeatures[page]!.title)}
              total={count}
              current={PAGING_DIRECTION > 0 ? page : count - 1 - page}
            />
          </View>
          {row(textsMoved, (item) => (
            <Texts {...item} />
          ))}
        </View>
      </GestureDetector>
    </View>
  );
}

const Texts = ({ title, description }: RavovozodFeature) => (
  <>
    <TextStyles.TitleM role="heading" style={styles.title}>
      <FormattedMessage {...title} />
    </TextStyles.TitleM>
    <TextStyles.BodyM style={styles.description}>
      <FormattedMessage {...description} />
    </TextStyles.BodyM>
  </>
);

/**
 * The margin above the dots has the dot's height taken off, so the space from the pictures to the
 * lower edge of the dots is rem(20), the same as from there to the texts. Touches pass through the
 * pictures to the window, which carries the gesture.
 */
const styles = StyleSheet.create({
  carousel: { flex: 1, alignItems: 'center' },
  window: { flex: 1, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  page: { gap: rem(4), paddingHorizontal: rem(16) },
  pictures: { flex: 1, pointerEvents: 'none' },
  picture: { flex: 1, width: '100%' },
  dots: { alignItems: 'center', marginTop: rem(20) - dotHeight, marginBottom: rem(20) },
  title: { textAlign: 'center' },
  description: { color: Colors.white80, textAlign: 'center' },
});
