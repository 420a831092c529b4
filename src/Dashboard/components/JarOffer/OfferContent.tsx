/*
 * Draws the inside of a jar offer from top to bottom: a bar with a close button, a picture, and a
 * bordered card made of a coloured band, the terms and one button. It holds no state and decides
 * nothing; texts and picture come in as props, and the two presses go straight to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from 'platform/picture/types';
import { Button, ButtonBorderRadius, ButtonColor, Colors, TextStyles, rem } from 'src/shared/design';
import { general } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType, NavigationBarSize } from 'src/shared/ui/NavigationBar/types';

interface Props {
  title: ReactNode;
  /**
   * Drawn at full width in the ratio 323 to 240, whatever the image's own shape; another shape is
   * fitted inside and leaves free space. Screen readers skip it, so nothing essential should be
   * said by the picture alone.
   */
  picture: PictureProps['source'];
  /** Stands on the band above the offer. */
  caption: ReactNode;
  /**
   * What the button shows, not what it does; the press goes to onAccept.
   */
  action: ReactNode;
  /**
   * Called by the bar's close button. Closing the surrounding sheet in another way does not pass
   * through here.
   */
  onClose: () => void;
  /**
   * Accepting does not close anything by itself, so the caller has to do that too.
   */
  onAccept: () => void;
  /**
   * The terms, stacked and centred above the button inside the card.
   */
  children: ReactNode;
}

/** A jar's picture over a card with its terms. */
export const OfferContent = ({ title, picture, caption, action, onClose, onAccept, children }: Props) => (
  <>
    <NavigationBar
      ignoreSafeArea
      size={NavigationBarSize.SMALL}
      title={title}
      leftButtonType={LeftButtonType.CLOSE}
      onLeftButtonPress={onClose}
      testID={general.navigationBarTitle}
    />
    <View style={styles.content}>
      <FastImage source={picture} resizeMode="contain" aria-hidden style={styles.picture} />
      <View style={styles.card}>
        <View style={styles.band}>
          <TextStyles.CalloutM style={styles.caption}>{caption}</TextStyles.CalloutM>
        </View>
        <View style={styles.terms}>
          {children}
          <Button
            color={ButtonColor.WHITE}
            borderRadius={ButtonBorderRadius.ROUNDED_16}
            onPress={onAccept}
            style={styles.action}
          >
            {action}
          </Button>
        </View>
      </View>
    </View>
  </>
);

/**
 * Clipping gives the square band the card's rounded corners. The terms centre their children, so
 * the button has to stretch itself to fill the width.
 */
const styles = StyleSheet.create({
  content: { gap: rem(30), paddingHorizontal: rem(16), paddingTop: rem(8) },
  picture: { width: '100%', aspectRatio: 323 / 240 },
  card: { borderWidth: 2, borderColor: Colors.yellow, borderRadius: rem(16), overflow: 'hidden' },
  band: { paddingVertical: rem(8), paddingHorizontal: rem(12), backgroundColor: Colors.yellow },
  caption: { textAlign: 'center', color: Colors.darkPurple },
  terms: { alignItems: 'center', gap: rem(4), padding: rem(16), backgroundColor: Colors.white10 },
  action: { alignSelf: 'stretch', marginTop: rem(12) },
});
