/*
 * Lays out an icon, a title, an optional subtitle and one or two buttons in a popup card. Both
 * buttons go through closeAfter, which runs the caller's action and then closes the popup. Closing
 * by the card itself goes straight to close, so neither action runs.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { leftMiddle, rightMiddle } from 'libs/design-kit/gradientEnds';
import { LinearGradient } from 'platform/gradient';
import { Button, ButtonColor, ButtonSize, ButtonType, Colors, rem, TextStyles } from 'src/shared/design';
import { PopupCard } from 'src/shared/ui/PopupPresenter/PopupCard';
import type { PopupBodyProps } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { WarningIcon } from './icons';

/**
 * A replacement has to call the onPress it is given, or the press neither acts nor closes the
 * popup.
 */
export type PopupButton = ComponentType<{ onPress: () => void; children?: ReactNode }>;

interface Props extends PopupBodyProps {
  title: ReactNode;
  subtitle?: ReactNode;
  icon?: ReactNode;
  buttonText: ReactNode;
  /**
   * Without this text the second button isn't drawn, and onSecondaryButtonPress has no way to be
   * called.
   */
  secondaryButtonText?: ReactNode;
  onButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
  /** Drawn in place of the plain button. */
  buttonComponent?: PopupButton;
}

/**
 * The props are spread last, so what is passed in wins over these defaults.
 */
const SmallButton: PopupButton = (props) => (
  <Button size={ButtonSize.SMALL} color={ButtonColor.WHITE} style={styles.button} {...props} />
);

/** The body of the game's questions and complaints. Each of its buttons closes it. */
export function ConfirmationPopup({
  title,
  subtitle,
  icon = <WarningIcon />,
  buttonText,
  secondaryButtonText,
  onButtonPress,
  onSecondaryButtonPress,
  buttonComponent: PrimaryButton = SmallButton,
  close,
}: Props) {
  // The action comes first because its effect may be needed while the popup closes: ErrorPopup
  // notes the press here and reads that note in its onClose. The action isn't awaited, and if it
  // throws, the popup stays open.
  const closeAfter = (act?: () => void) => () => {
    act?.();
    close();
  };
  return (
    <PopupCard onClose={close}>
      <LinearGradient
        colors={[Colors.darkPurple, Colors.mediumPurple]}
        start={leftMiddle}
        end={rightMiddle}
        style={styles.content}
      >
        {icon}
        <TextStyles.TitleS role="heading" style={styles.title}>
          {title}
        </TextStyles.TitleS>
        {!!subtitle && <TextStyles.Footnote style={styles.subtitle}>{subtitle}</TextStyles.Footnote>}
        <View style={styles.buttons}>
          {!!secondaryButtonText && (
            <Button
              type={ButtonType.SECONDARY}
              size={ButtonSize.SMALL}
              color={ButtonColor.WHITE}
              onPress={closeAfter(onSecondaryButtonPress)}
              style={styles.button}
            >
              {secondaryButtonText}
            </Button>
          )}
          <PrimaryButton onPress={closeAfter(onButtonPress)}>{buttonText}</PrimaryButton>
        </View>
      </LinearGradient>
    </PopupCard>
  );
}

/**
 * The shared minimum width keeps short labels from giving buttons of uneven size.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: rem(16), paddingTop: rem(45), paddingBottom: rem(32) },
  title: { marginTop: rem(10), textAlign: 'center' },
  subtitle: { marginTop: rem(2), color: Colors.white60, textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: rem(8), marginTop: rem(24) },
  button: { minWidth: rem(100) },
});
