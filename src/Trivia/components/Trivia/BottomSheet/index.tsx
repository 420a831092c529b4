/*
 * Celebrates a claim with an animation and the amount, then closes itself. Mounting the component
 * is what shows it: the code here makes no call to open the sheet, and a timer closes it through a
 * ref. The parent gets no callback when that happens. The amount is the pool's prize, read from
 * the trivia hook.
 */
import { useRef } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { imageFolders } from 'assets/lottie/imageFolders';
import { thumbsUpWithConfettiAnimation } from 'assets/lottie/thumbsUpWithConfetti';
import { Animation } from 'platform/animation';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { useTimeout } from 'src/shared/hooks/useTimeout';
import { MountedSheet, type MountedSheetHandle } from 'src/shared/ui/BottomSheet/MountedSheet';
import { useTrivia } from '../../../hooks/useTrivia';
import { BottomSheetBackground } from './BottomSheetBackground';

/**
 * The amount keeps at most two decimals: 3 stays 3, and 3.456 becomes 3.46.
 */
const messages = {
  title: { id: 'Trivia.components.Trivia.BottomSheet.index.title', defaultMessage: 'Congrats! You claimed' },
  amount: {
    id: 'Trivia.components.Trivia.BottomSheet.index.amount',
    defaultMessage: '{roziv}{value, number, ::.##}',
  },
  caption: {
    id: 'Trivia.components.Trivia.BottomSheet.index.caption',
    defaultMessage: 'It may take a few minutes for your claimed $ROZIV to appear in your Available Balance',
  },
};

const SHOWN_FOR = 3000;

/** Celebrates a collected prize for a moment. */
export function ClaimSuccessBottomsSheet() {
  const { pool } = useTrivia();
  // The handle is null while no sheet is mounted, hence the `?.` in the timer.
  const sheet = useRef<MountedSheetHandle>(null);
  // Content panning is off and the handle is removed, so neither can be used to drag the sheet
  // away. The timer does the closing.
  useTimeout(() => sheet.current?.close(), SHOWN_FOR);
  return (
    <MountedSheet
      ref={sheet}
      isFirm
      enableContentPanningGesture={false}
      handleComponent={null}
      backgroundComponent={BottomSheetBackground}
    >
      <View style={styles.column}>
        <View style={styles.hand}>
          <Animation
            source={thumbsUpWithConfettiAnimation}
            images={imageFolders.thumbsUpWithConfetti}
            autoPlay
            style={styles.animation}
          />
        </View>
        <View style={styles.box}>
          <TextStyles.CalloutL>
            <FormattedMessage {...messages.title} />
          </TextStyles.CalloutL>
          <TextStyles.TitleL>
            <FormattedMessage {...messages.amount} values={{ value: Number(pool?.quiz.prize.human ?? 0) }} />
          </TextStyles.TitleL>
        </View>
        <View style={[styles.box, styles.dark]}>
          <TextStyles.CalloutM style={styles.caption}>
            <FormattedMessage {...messages.caption} />
          </TextStyles.CalloutM>
        </View>
      </View>
    </MountedSheet>
  );
}

/**
 * The hand is positioned absolutely and takes no room in the column, so the large `paddingTop`
 * keeps the space for it. The hand's size follows the width of the screen while that padding
 * doesn't, so a change to one calls for a look at the other on wide and narrow screens.
 */
const styles = StyleSheet.create({
  column: { gap: rem(12), paddingTop: rem(204), paddingBottom: rem(16), paddingHorizontal: rem(16) },
  hand: { position: 'absolute', top: rem(20), alignSelf: 'center', width: '60%', aspectRatio: 1 },
  animation: { width: '100%', height: '100%' },
  box: {
    alignItems: 'center',
    gap: rem(4),
    padding: rem(16),
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.2)',
    borderRadius: rem(16),
  },
  dark: { backgroundColor: Colors.darkPurple30 },
  caption: { textAlign: 'center' },
});
