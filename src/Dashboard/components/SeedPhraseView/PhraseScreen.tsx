/*
 * Stacks a navigation bar, a scrolling area and an optional footer or drawer, and swaps what is
 * under the bar for a loader while the screen is busy. It keeps no state: the caller decides by
 * props what is shown and what the left button does. `PhraseHeading` shares the styles and gives a
 * heading with a description another test id than one without.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { general, newSecretPhraseScreen } from 'src/shared/testIds';
import { Loading } from 'src/shared/ui/Loading/Loading';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';

interface Props {
  title: ReactNode;
  /** Without `onBack` the bar has no button. */
  onBack?: () => void;
  /**
   * Turns the back button into a close button, but brings up no button by itself: `onBack` is
   * needed too.
   */
  isClosing?: boolean;
  /**
   * Hidden while the screen is busy, like the left button.
   */
  rightComponent?: ReactNode;
  /** Shows the loader in place of the content. */
  isBusy?: boolean;
  /** Stays at the bottom while the content scrolls. */
  footer?: ReactNode;
  /**
   * Has an effect only together with `footer`.
   */
  footerTestID?: string;
  /** A footer that reaches to the screen's edges. */
  drawer?: ReactNode;
  /**
   * Unmounted while `isBusy` is true, so state kept inside them is lost when the loader appears.
   */
  children: ReactNode;
  /**
   * Goes to the scroll view, not to the whole screen, and so is absent while the loader shows.
   */
  testID?: string;
}

/** The frame of the screens that make a new phrase. */
export function PhraseScreen({
  title,
  onBack,
  isClosing,
  rightComponent,
  isBusy,
  footer,
  footerTestID,
  drawer,
  children,
  testID,
}: Props) {
  // Added to the footer's padding to keep it clear of the lower edge: an inset of 34 gives 34 +
  // `rem(16)`. The drawer gets no such padding here and has to add the inset itself.
  const { bottom } = useSafeAreaInsets();
  const buttonType = isClosing ? LeftButtonType.CLOSE : LeftButtonType.BACK;
  return (
    <View style={styles.fill}>
      <NavigationBar
        title={title}
        leftButtonType={onBack && !isBusy ? buttonType : undefined}
        onLeftButtonPress={onBack}
        backButtonTestID={isClosing ? general.navigationBarCloseButton : undefined}
        rightComponent={!isBusy && rightComponent}
        testID={general.navigationBarTitle}
      />
      {isBusy ? (
        <Loading style={styles.fill} />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.content} testID={testID}>
            {children}
          </ScrollView>
          {footer ? (
            <View style={[styles.footer, { paddingBottom: bottom + rem(16) }]} testID={footerTestID}>
              {footer}
            </View>
          ) : null}
          {drawer}
        </>
      )}
    </View>
  );
}

/** A heading, and what is to be said under it. */
export const PhraseHeading = ({ heading, description }: { heading: ReactNode; description?: ReactNode }) => (
  <View style={styles.heading}>
    <TextStyles.TitleM
      role="heading"
      style={styles.centred}
      testID={description ? newSecretPhraseScreen.seedPhraseHeading : newSecretPhraseScreen.completeHeading}
    >
      {heading}
    </TextStyles.TitleM>
    {description ? (
      <TextStyles.BodyS
        style={[styles.centred, styles.description]}
        testID={newSecretPhraseScreen.seedPhraseDescription}
      >
        {description}
      </TextStyles.BodyS>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: rem(16), padding: rem(16), paddingBottom: rem(24) },
  footer: { paddingHorizontal: rem(16), paddingTop: rem(12) },
  heading: { gap: rem(8) },
  centred: { textAlign: 'center' },
  description: { color: Colors.white80 },
});
