/*
 * Shows the explanation of the rising difficulty inside a bottom sheet. The sheet's animated index
 * drives everything that changes: a gradient over the text fades and grows while the button
 * vanishes early in the rise. Because position and not the press is what counts, dragging the
 * sheet up has the same effect as the button. Most of this runs in animated styles without
 * rendering; React renders again when the button has to come or go.
 */
import { BottomSheetScrollView, useBottomSheet } from '@gorhom/bottom-sheet';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import graph from 'assets/images/home/graph.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useFrameSize } from 'platform/frame';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, ButtonSize, Colors, IconPosition, TextStyles, rem } from 'src/shared/design';
import { useExtraBottomPadding } from 'src/shared/hooks/useExtraBottomPadding';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { useSharedSwitch } from 'src/shared/hooks/useSharedSwitch';
import { stepsExchange } from 'src/shared/testIds';
import { boldChunk } from 'src/shared/ui/chunk';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { StrokedIcon } from 'src/shared/ui/StrokedIcon';

const messages = {
  title: {
    id: 'Dashboard.components.MintingCurve.BottomSheetContent.title',
    defaultMessage: 'Increasing minting difficulty',
  },
  description: {
    id: 'Dashboard.components.MintingCurve.BottomSheetContent.description',
    defaultMessage:
      'ROZIV is designed to be more difficult to mint with time. Your steps today will mint more ROZIV than your steps tomorrow!{br}{br}This preserves the token by contributing to a decreasing rate of inflation. We have introduced many other deflationary mechanisms, which you can learn about on our website.',
  },
  action: { id: 'Dashboard.components.MintingCurve.BottomSheetContent.action', defaultMessage: 'Read more' },
};

/** The handle, the button and a margin below it: on a short phone the middle is too far down. */
const BUTTON_ROOM = rem(68);
/**
 * The first stop is fully transparent yet keeps the purple tint, so the blend does not turn grey
 * halfway.
 */
const COVER = ['rgba(23, 7, 60, 0)', Colors.darkPurple80, Colors.darkPurple] as const;

interface Props {
  /** The collapsed height. */
  bottomSheetSnapPoint: number;
  /**
   * The press is merely passed on; raising the sheet is up to the caller.
   */
  onPress: () => void;
}

/** Collapsed, the text fades out under a button; both go as the sheet rises. */
export function BottomSheetContent({ bottomSheetSnapPoint: collapsed, onPress }: Props) {
  // Works only below a bottom sheet, as the hook reads the sheet's context.
  const { animatedIndex } = useBottomSheet();
  const { height } = useFrameSize();
  const [heading, onHeadingLayout] = useOnLayout();
  // The index is 0 when collapsed, 1 at the next stop, and falls towards -1 as the sheet closes.
  // Without the floor, a closing sheet would shrink the cover or even turn it over: at -0.5, with
  // a height of 800 and 200 collapsed, the scale would be 1 - 2 = -1.
  const rise = useDerivedValue(() => Math.max(0, animatedIndex.get()));
  // The limit matches the fade below, which reaches zero at 0.1. The button is then taken out of
  // the tree, so nobody can press or focus it unseen.
  const isButtonGone = useSharedSwitch(useDerivedValue(() => rise.get() >= 0.1));
  // Ten times as fast as the rise: at 0.05 the button is half faded.
  const button = useAnimatedStyle(() => ({ opacity: Math.max(0, 1 - 10 * rise.get()) }));
  // The cover grows by the frame's height times the rise, to keep hiding text that comes into view
  // while it fades. With a height of 800 and 200 collapsed, a rise of 0.5 gives a scale of 1 + 400
  // / 200 = 3, hence 600 high at half opacity.
  const cover = useAnimatedStyle(() => ({
    opacity: Math.max(0, 1 - rise.get()),
    transform: [{ scaleY: 1 + (height * rise.get()) / collapsed }],
  }));

  // Aims for half the collapsed height, moves up if the room below would be too small, and in any
  // case stays under the heading. With rem at 1, a height of 200 gives min(100, 132) = 100 and a
  // height of 120 gives min(60, 52) = 52; a heading that ends at 52 then pushes the latter down to
  // 56.
  const top = Math.max(heading.y + heading.height + rem(4), Math.min(collapsed / 2, collapsed - BUTTON_ROOM));

  return (
    <BottomSheetScrollView bounces={false} showsVerticalScrollIndicator={false}>
      <View style={[styles.content, useExtraBottomPadding()]}>
        <View onLayout={onHeadingLayout}>
          <FittedLine as={TextStyles.TitleM} role="heading" testID={stepsExchange.bottomSheetHeading}>
            <FormattedMessage {...messages.title} />
          </FittedLine>
        </View>
        <TextStyles.BodyM style={styles.description} testID={stepsExchange.bottomDescription}>
          <FormattedMessage {...messages.description} values={{ Bold: boldChunk }} />
        </TextStyles.BodyM>
        <FastImage source={graph} aria-hidden style={styles.graph} testID={stepsExchange.bottomGraph} />
        <Animated.View style={[styles.cover, { height: collapsed }, cover]}>
          <LinearGradient colors={COVER} style={StyleSheet.absoluteFill} />
        </Animated.View>
        {!isButtonGone && (
          <Animated.View style={[styles.action, { top }, button]}>
            <Button
              color={ButtonColor.WHITE}
              size={ButtonSize.SMALL}
              icon={<ChevronDownIcon />}
              iconPosition={IconPosition.RIGHT}
              onPress={onPress}
              testID={stepsExchange.readMoreButton}
            >
              <FormattedMessage {...messages.action} />
            </Button>
          </Animated.View>
        )}
      </View>
    </BottomSheetScrollView>
  );
}

/**
 * Defined after the component that uses it, which works because it is first read when that
 * component renders.
 */
const ChevronDownIcon = () => <StrokedIcon size={[16, 16]} path="M4 6L8 10L12 6" color={Colors.darkBlue} />;

/**
 * The cover scales from its top edge, so it grows downwards only, and the content clips it where
 * it would stick out. It ignores touches, which leaves the text below free to be scrolled.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: rem(16), paddingTop: rem(24), overflow: 'hidden' },
  description: { marginVertical: rem(16) },
  graph: { width: '100%', aspectRatio: 396 / 367 },
  cover: { position: 'absolute', top: 0, start: 0, end: 0, transformOrigin: 'top', pointerEvents: 'none' },
  action: { position: 'absolute', start: 0, end: 0, alignItems: 'center' },
});
