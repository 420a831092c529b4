/*
 * Builds a sheet around a gradient frame that holds the children, with an optional footer below
 * and an emoji laid over the frame's upper edge. The user can't drag it, as both panning gestures
 * are off and there is no handle, so the parent works it through the `ref`. `frame` chooses the
 * colours and `isClear` the ground, each independently of the emoji.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ComponentProps, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { Colors, rem } from 'src/shared/design';
import { AnimatedEmoji } from 'src/shared/ui/AnimatedEmoji/AnimatedEmoji';
import type { AnimatedEmojiType } from 'src/shared/ui/AnimatedEmoji/AnimatedEmojiType';
import { FirmBackdrop } from 'src/shared/ui/BottomSheet/ModalBackdrop';
import { OverlaySheet, type SheetHandle } from 'src/shared/ui/BottomSheet/OverlaySheet';
import { GradientBorderedView } from 'src/shared/ui/GradientBorderedView';

/** The colours of a verdict's frame, from left to right. */
export const Frames = {
  right: ['#44D8EF', '#61EBB5'],
  wrong: ['#760D00', '#FF2626'],
  open: ['#FF2969', '#B81FFF'],
} as const;

interface Props {
  /** Opens and closes it: the user can't. */
  ref: Ref<SheetHandle>;
  emoji: AnimatedEmojiType;
  /**
   * A key of `Frames`, so a new entry there can be used here at once.
   */
  frame: keyof typeof Frames;
  /** Stands in the frame, below the face. */
  children: ReactNode;
  /** Stands below the frame. */
  footer?: ReactNode;
  /** Only the frame is seen of the sheet. */
  isClear?: boolean;
  /**
   * Goes to the emoji alone, not to the sheet.
   */
  emojiTestID?: string;
}

/**
 * Defined outside the component to keep one identity: made anew during render, it would be a new
 * type each time and React would remount it. `opacity` comes after the spread so that it wins over
 * a value from the sheet.
 */
const Backdrop = (props: ComponentProps<typeof FirmBackdrop>) => <FirmBackdrop {...props} opacity={0.2} />;

/** A sheet that says how something went, with a face over its upper edge. */
export const VerdictSheet = ({
  ref,
  emoji,
  frame,
  children,
  footer,
  isClear = false,
  emojiTestID,
}: Props) => {
  // Added to the padding, so the content clears the system's bar at the bottom: an inset of 34
  // gives 34 plus `rem(16)`.
  const { bottom } = useSafeAreaInsets();
  return (
    <OverlaySheet
      ref={ref}
      isFirm
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      keyboardBlurBehavior="restore"
      handleComponent={null}
      backdropComponent={Backdrop}
      backgroundStyle={isClear ? styles.clear : styles.ground}
    >
      <BottomSheetView>
        <View style={[styles.content, { paddingBottom: bottom + rem(16) }]}>
          <GradientBorderedView
            colors={Frames[frame]}
            startPoint={leftMiddle}
            endPoint={rightMiddle}
            borderRadius={16}
            style={styles.frame}
          >
            {children}
          </GradientBorderedView>
          {footer}
          <View style={styles.emoji}>
            <AnimatedEmoji emoji={emoji} loop={false} testID={emojiTestID} />
          </View>
        </View>
      </BottomSheetView>
    </OverlaySheet>
  );
};

/**
 * These measures depend on each other. The frame starts 48 units down and the face spans 14 to 78,
 * so 34 of it stand above the edge and 30 inside. The frame's upper padding of 40 puts the
 * children below the face, at about 88. `pointerEvents: 'none'` keeps the face from taking touches
 * meant for the frame.
 */
const styles = StyleSheet.create({
  ground: { borderRadius: rem(20), backgroundColor: Colors.darkPurple },
  clear: { backgroundColor: 'transparent' },
  content: { gap: rem(12), paddingTop: rem(48), paddingHorizontal: rem(16) },
  frame: {
    alignItems: 'center',
    gap: rem(8),
    borderWidth: 2,
    paddingTop: rem(40),
    paddingBottom: rem(24),
    paddingHorizontal: rem(16),
    backgroundColor: Colors.darkPurple,
  },
  emoji: {
    position: 'absolute',
    top: rem(14),
    alignSelf: 'center',
    width: rem(64),
    height: rem(64),
    pointerEvents: 'none',
  },
});
