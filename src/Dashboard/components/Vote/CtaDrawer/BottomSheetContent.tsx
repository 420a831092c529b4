/*
 * Lays out a poll's reminder from top to bottom: a title card, a heading card, a picture that
 * overlaps it and two buttons. Apart from the button labels, the texts and the picture come from
 * the poll's `drawer` record. Presses are only reported through `onVote` and `onIgnore`, so the
 * parent has to act on them.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { PollRecord } from '../../../store/polls/records';

const messages = {
  action: {
    id: 'Dashboard.components.Vote.CtaDrawer.BottomSheetContent.action',
    defaultMessage: 'Vote now',
  },
  ignore: {
    id: 'Dashboard.components.Vote.CtaDrawer.BottomSheetContent.ignore',
    defaultMessage: 'Don’t show anymore',
  },
};

interface Props {
  drawer: PollRecord['drawer'];
  onVote: () => void;
  onIgnore: () => void;
}

/**
 * The lines above and below the heading are left out when empty. `Boolean` matters there: a bare
 * empty string would itself be rendered outside a text element, which React Native may reject.
 */
export function BottomSheetContent({ drawer, onVote, onIgnore }: Props) {
  // The narrow styles come last in their arrays and so override the usual sizes.
  const isNarrow = useIsNarrow();
  return (
    <>
      <View style={styles.card}>
        <TextStyles.TitleM role="heading" style={styles.centred}>
          {drawer.drawer_title}
        </TextStyles.TitleM>
        <TextStyles.BodyM style={[styles.centred, styles.faint]}>
          {drawer.drawer_description}
        </TextStyles.BodyM>
      </View>
      <View style={[styles.card, styles.headingCard, isNarrow && styles.lowHeadingCard]}>
        {Boolean(drawer.drawer_heading_top) && (
          <TextStyles.BodyM style={styles.centred}>{drawer.drawer_heading_top}</TextStyles.BodyM>
        )}
        <TextStyles.TitleL style={styles.centred}>{drawer.drawer_heading}</TextStyles.TitleL>
        {Boolean(drawer.drawer_heading_bottom) && (
          <TextStyles.BodyM style={styles.centred}>{drawer.drawer_heading_bottom}</TextStyles.BodyM>
        )}
      </View>
      <FastImage
        source={{ uri: drawer.drawer_image }}
        resizeMode="contain"
        aria-hidden
        style={[styles.picture, isNarrow && styles.lowPicture]}
      />
      <View style={styles.actions}>
        <Button color={ButtonColor.WHITE} borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={onVote}>
          <FormattedMessage {...messages.action} />
        </Button>
        <Button color={ButtonColor.SEMIWHITE} borderRadius={ButtonBorderRadius.ROUNDED_16} onPress={onIgnore}>
          <FormattedMessage {...messages.ignore} />
        </Button>
      </View>
    </>
  );
}

/**
 * The negative margins belong together. The picture is 250 high, moves up by 86 over the heading
 * card's bottom padding of 84, and the buttons cover its lowest 60, which leaves 104 between card
 * and buttons. On a narrow screen that is 210 - 72 - 60 = 78. Change one value and the others have
 * to follow.
 */
const styles = StyleSheet.create({
  card: { gap: rem(8), padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white10 },
  // The picture stands on its lower part.
  headingCard: { paddingBottom: rem(84) },
  lowHeadingCard: { paddingBottom: rem(64) },
  centred: { textAlign: 'center' },
  faint: { color: Colors.white80 },
  picture: {
    alignSelf: 'center',
    width: rem(250),
    height: rem(250),
    marginTop: rem(-86),
    pointerEvents: 'none',
  },
  // Both buttons are to be seen on a low phone, too.
  lowPicture: { width: rem(210), height: rem(210), marginTop: rem(-72) },
  actions: { gap: rem(6), marginTop: rem(-60) },
});
